using System.Security.Cryptography;
using System.Text;

namespace com.stonecrow.vyr.scenes.logon.network;

/// <summary>
/// A hot fix begins with a comment that holds the operator's signature over all that follows: ECDSA P-256 with SHA-256, in
/// Base64 and in the form that <c>openssl</c> writes.
/// </summary>
public static class HotfixSignature
{
    public const string Prefix = "-- signature: ";

    public static bool IsValid(string script, string publicKey)
    {
        if (publicKey == "" || !script.StartsWith(Prefix, StringComparison.Ordinal) || script.Split('\n', 2) is not [var head, var rest])
            return false;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            // Nothing but the signature may stand in that line: a carriage return would end the comment.
            var signature = head[Prefix.Length..];
            return !signature.Any(char.IsWhiteSpace) && key.VerifyData(
                Encoding.UTF8.GetBytes(rest), Convert.FromBase64String(signature), HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
        }
        catch (Exception error) when (error is FormatException or CryptographicException)
        {
            return false;
        }
    }
}
