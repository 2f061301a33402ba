/*
 * Turns the error text of a failed web request into a download result by comparing how the text
 * begins with a fixed table. The text is brought to lower case and stripped of colons first, so
 * entries of the table have to be written that way to match. The first entry that fits decides,
 * and a text that fits none gives Unknown.
 */
namespace com.stonecrow.common.resources;

/// <summary>What the texts of failed web requests mean.</summary>
internal static class WWWFailureTexts
{
    private const string StatusPrefix = "http/1.1 ";

    /// <summary>
    /// The blank after each status code makes it match as a whole number only: "404 " does not fit
    /// a text that begins with "4040".
    /// </summary>
    private static readonly (string Start, WWWResourceDownloadingResult Result)[] meanings =
    [
        ("cannot connect to destination host", WWWResourceDownloadingResult.ConnectionError),
        ("unable to complete ssl connection", WWWResourceDownloadingResult.ConnectionError),
        ("no internet connection", WWWResourceDownloadingResult.ConnectionError),
        ("cannot resolve destination host", WWWResourceDownloadingResult.DnsError),
        ("request timeout", WWWResourceDownloadingResult.MinorError),
        ("redirect limit exceeded", WWWResourceDownloadingResult.MinorError),
        ("unable to read data", WWWResourceDownloadingResult.DownloadInterrupted),
        ("ssl ca certificate error", WWWResourceDownloadingResult.CertificateError),
        ("unsupported protocol", WWWResourceDownloadingResult.ProtocolNotSupported),
        ("400 ", WWWResourceDownloadingResult.ResourceNotFound),
        ("401 ", WWWResourceDownloadingResult.Unauthorized),
        ("403 ", WWWResourceDownloadingResult.ServerError),
        ("404 ", WWWResourceDownloadingResult.ResourceNotFound),
        ("405 ", WWWResourceDownloadingResult.ServerError),
        ("406 ", WWWResourceDownloadingResult.ServerError),
        ("408 ", WWWResourceDownloadingResult.UploadingTimeout),
        ("410 ", WWWResourceDownloadingResult.ResourceNotFound),
        ("500 ", WWWResourceDownloadingResult.ServerUnavailable),
        ("502 ", WWWResourceDownloadingResult.ServerUnavailable),
        ("503 ", WWWResourceDownloadingResult.ServerUnavailable),
        ("504 ", WWWResourceDownloadingResult.MinorError),
    ];

    public static WWWResourceDownloadingResult Classify(string text)
    {
        // "HTTP/1.1 404 Not Found" becomes "http/1.1 404 not found", loses its prefix below and
        // then fits "404 ", which gives ResourceNotFound.
        text = text.Trim().ToLowerInvariant().Replace(":", "");
        // A text without the prefix is compared as it stands.
        if (text.StartsWith(StatusPrefix, StringComparison.Ordinal))
            text = text[StatusPrefix.Length..].Trim();
        foreach (var (start, result) in meanings)
            if (text.StartsWith(start, StringComparison.Ordinal))
                return result;
        return WWWResourceDownloadingResult.Unknown;
    }
}
