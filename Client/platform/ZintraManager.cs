using System.IO;
using System.Security.Cryptography;
using System.Text;
using com.stonecrow.common.logging;
using com.stonecrow.common.resources;
using com.stonecrow.ember.utils;
using com.stonecrow.extensions;
using com.stonecrow.vyr.client.utils;

namespace com.stonecrow.vyr.platform;

/// <summary>
/// The platform under the game. On a desktop everyone signs in as a guest: with a random id and a secret
/// that are made once and kept among the player's files.
/// </summary>
public static partial class ZintraManager
{
    private const string GuestFilename = "guest";

    /// <summary>Raised on the main thread when a sign-in has ended.</summary>
    public static event Action<LoginRet>? OnLogin;

    /// <summary>Signs in without asking the player anything, whatever the platform.</summary>
    public static void Login(ePlatform platform)
    {
        var guest = LoadGuest();
        OnLogin.SCSafeInvoke(new LoginRet
        {
            flag = LoginRet.Success,
            platform = ePlatform.ePlatform_Guest,
            open_id = guest[0],
            token = [new TokenRet { type = TokenRet.GuestAccess, value = guest[1] }],
        });
    }

    private static string[] LoadGuest()
    {
        var filename = ResourceHelper.GetPersistentDataPath(GuestFilename);
        try
        {
            if (File.Exists(filename))
                return Encoding.ASCII.GetString(ProtectedFile.Read(filename)).Split('\n');
        }
        catch (Exception error) when (error is CryptographicException or InvalidDataException)
        {
            SCDebug.Exception("The guest account can't be read any more, so there will be a new one", error);
            File.Move(filename, filename + ".damaged", true);
        }
        string[] guest = [ApplicationUtils.NewGuid(), ApplicationUtils.NewGuid()];
        ProtectedFile.Write(filename, Encoding.ASCII.GetBytes(string.Join('\n', guest)));
        return guest;
    }
}
