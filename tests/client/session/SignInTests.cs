using Salon.Engine;

namespace Salon.Client.Tests.Session;

public class SignInTests
{
    [Fact]
    public void From_the_sign_in_to_a_table_and_back()
    {
        using var evening = Evening.At("ERoulette", balance: 1000);
    }
}
