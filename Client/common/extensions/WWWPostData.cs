/*
 * Carries either a form or bytes, never both: each constructor sets one of them and throws on
 * null, and WWWExtensions relies on this when it picks the kind of POST.
 */
namespace com.stonecrow.extensions;

/// <summary>The body of a POST: a form, or bytes with optional headers.</summary>
public class WWWPostData
{
    public readonly WebForm? Form;
    public readonly byte[]? PostData;
    public readonly Dictionary<string, string>? Headers;

    public WWWPostData(WebForm form)
    {
        ArgumentNullException.ThrowIfNull(form);
        Form = form;
    }

    public WWWPostData(byte[] postData)
    {
        ArgumentNullException.ThrowIfNull(postData);
        // The array is kept, not copied, so the caller shouldn't change it before the request is
        // made.
        PostData = postData;
    }

    public WWWPostData(byte[] postData, Dictionary<string, string> headers)
        : this(postData)
    {
        ArgumentNullException.ThrowIfNull(headers);
        Headers = headers;
    }
}
