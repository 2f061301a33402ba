/*
 * Collects fields and files and encodes them as the body of a post. Encode picks the format: a
 * form without files becomes one line of name=value pairs, and a single file turns the whole form
 * into multipart sections.
 */
using System.IO;
using System.Text;

namespace Engine;

/// <summary>Fields and files as a web page would send them.</summary>
public sealed class WebForm
{
    readonly List<(string Name, byte[] Data, string? FileName)> parts = [];

    public void Add(string name, string value) => parts.Add((name, Encoding.UTF8.GetBytes(value), null));

    public void Add(string name, byte[] data, string fileName) => parts.Add((name, data, fileName));

    internal byte[] Encode(out string contentType)
    {
        if (!parts.Exists(part => part.FileName != null))
        {
            contentType = "application/x-www-form-urlencoded";
            return Encoding.ASCII.GetBytes(string.Join('&', parts.Select(part => $"{EncodeWord(part.Name)}={EncodeWord(Encoding.UTF8.GetString(part.Data))}")));
        }
        // The random part keeps the boundary from turning up inside the data, where it would end a
        // section early.
        string boundary = $"part-{Guid.NewGuid():N}";
        contentType = $"multipart/form-data; boundary={boundary}";
        var body = new MemoryStream();
        foreach ((string name, byte[] data, string? fileName) in parts)
        {
            Write($"--{boundary}\r\nContent-Disposition: form-data; name=\"{Quote(name)}\"");
            Write(fileName == null ? "\r\n\r\n" : $"; filename=\"{Quote(fileName)}\"\r\nContent-Type: application/octet-stream\r\n\r\n");
            body.Write(data);
            Write("\r\n");
        }
        Write($"--{boundary}--\r\n");
        return body.ToArray();

        void Write(string text) => body.Write(Encoding.UTF8.GetBytes(text));
    }

    /// <summary>
    /// A real plus is already %2B by then, so "a b+c" becomes "a+b%2Bc" and stays unambiguous.
    /// </summary>
    static string EncodeWord(string text) => Uri.EscapeDataString(text).Replace("%20", "+");

    /// <summary>
    /// A quote or line break would end the quoted name or the header line.
    /// </summary>
    static string Quote(string text) => text.Replace("\"", "%22").Replace("\r", "%0D").Replace("\n", "%0A");
}
