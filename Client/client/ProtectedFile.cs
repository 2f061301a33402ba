using System.Security.Cryptography;

namespace com.stonecrow.vyr.client.utils;

/// <summary>
/// Files that only the player's own user account on this machine can read: encrypted with a key that no
/// other user may open, so that copies of them tell nothing.
/// </summary>
public static class ProtectedFile
{
    private const string KeyFilename = "user.key";
    private const int KeySize = 32;
    private const int NonceSize = 12;
    private const int TagSize = 16;

    /// <summary>Replaces the file as a whole; a failure leaves the old one.</summary>
    public static void Write(string filename, ReadOnlySpan<byte> data)
    {
        var folder = Path.GetDirectoryName(filename)!;
        Directory.CreateDirectory(folder);
        var content = new byte[NonceSize + TagSize + data.Length];
        var nonce = content.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using (var cipher = new AesGcm(GetKey(folder), TagSize))
            cipher.Encrypt(nonce, data, content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize));

        Replace(filename, content);
    }

    /// <summary>Null when there is no file. Fails when it isn't exactly what was written, or out of reach.</summary>
    public static byte[]? Read(string filename)
    {
        if (FileUtils.ReadIfThere(filename) is not { } content)
            return null;
        if (content.Length < NonceSize + TagSize)
            throw new InvalidDataException("The file '" + filename + "' is damaged.");
        var data = new byte[content.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(GetKey(Path.GetDirectoryName(filename)!), TagSize);
        cipher.Decrypt(content.AsSpan(0, NonceSize), content.AsSpan(NonceSize + TagSize), content.AsSpan(NonceSize, TagSize), data);
        return data;
    }

    private static byte[] GetKey(string folder)
    {
        var filename = Path.Combine(folder, KeyFilename);
        var key = FileUtils.ReadIfThere(filename);
        if (key?.Length != KeySize)
        {
            key = RandomNumberGenerator.GetBytes(KeySize);
            Replace(filename, key);
        }
        return key;
    }

    private static void Replace(string filename, byte[] content)
    {
        var temporary = filename + ".new";
        File.Delete(temporary);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var file = new FileStream(temporary, options))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        FileUtils.PutInPlace(temporary, filename);
    }
}
