namespace Salon.Engine;

/// The game's one way to the web. It speaks http and https, nothing else.
public static class Web
{
    static HttpClient? client;

    static Web() => Statics.OnReset(() => client = null);

    /// Tests may put their own in its place.
    public static HttpClient Client
    {
        get => client ??= new();
        set => client = value;
    }

    public static bool IsAddress(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// Answers as soon as the headers are there. Throws where the answer is no success.
    public static async Task<HttpResponseMessage> Ask(string url, CancellationToken stop)
    {
        if (!IsAddress(url))
            throw new InvalidDataException($"\"{url}\" is no web address");
        var answer = await Client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, stop).ConfigureAwait(false);
        if (answer.IsSuccessStatusCode)
            return answer;
        using (answer)
            throw new HttpRequestException($"{(int)answer.StatusCode} {answer.ReasonPhrase}");
    }
}
