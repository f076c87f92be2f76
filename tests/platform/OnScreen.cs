/*
 * Lends the collection's tests one bare and one managed screen.
 */
namespace Salon.Platform.Tests;

[CollectionDefinition(Name)]
public class OnScreen : ICollectionFixture<VirtualScreen>, ICollectionFixture<ManagedScreen>
{
    public const string Name = "Virtual screen";
}
