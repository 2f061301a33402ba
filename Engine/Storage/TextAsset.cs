using System.IO;

namespace Engine;

/// <summary>A file's content as it is.</summary>
public sealed class TextAsset : Asset
{
    string? text;

    public TextAsset(string name, byte[] bytes)
    {
        Name = name;
        Bytes = bytes;
    }

    public string Text => text ??= Decode(Bytes);
    public byte[] Bytes { get; }

    /// <summary>UTF-8, unless a mark at the start says otherwise.</summary>
    internal static string Decode(byte[] bytes)
    {
        using var reader = new StreamReader(new MemoryStream(bytes));
        return reader.ReadToEnd();
    }
}
