namespace Salon.Platform.Tests;

[CollectionDefinition(Name)]
public class OnScreen : ICollectionFixture<VirtualScreen>
{
    public const string Name = "Virtual screen";
}
