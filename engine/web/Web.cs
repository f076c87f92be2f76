namespace Salon.Engine;

/// All web requests of the game go through here. Only http and https are allowed.
public static class Web
{
    static HttpClient? client;

    static Web() => Statics.OnReset(() => client = null);

    /// Tests may replace it.
    public static HttpClient Client
    {
        get => client ??= new();
        set => client = value;
    }

    public static bool IsAddress(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// Returns as soon as the headers have arrived. Throws if the response isn't a success.
    public static async Task<HttpResponseMessage> Ask(string url, CancellationToken stop)
    {
        if (!IsAddress(url))
            throw new InvalidDataException($"\"{url}\" is not a web address");
        var answer = await Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, stop).ConfigureAwait(false);
        if (answer.IsSuccessStatusCode)
            return answer;
        using (answer)
            throw new HttpRequestException($"{(int)answer.StatusCode} {answer.ReasonPhrase}");
    }
}
