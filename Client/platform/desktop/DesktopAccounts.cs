using System.Security.Cryptography;
using System.Text;

namespace com.stonecrow.vyr.platform;

/// <summary>On a desktop everyone is a guest: with a random id and a secret that are made once and kept among the player's files.</summary>
public sealed class DesktopAccounts : IAccountService
{
    // Each copy has its own key, so that no single damaged file costs the account.
    private static readonly string[] guestFiles = ["guest", "backup/guest"];

    /// <summary>In the place of a copy that can't be read for now: it may be sound, and mustn't be replaced.</summary>
    private const string OutOfReach = "";

    public event Action<LoginRet>? LoginEvent;

    /// <summary>Pages open in the player's browser, which tells the game nothing.</summary>
    public event Action<string>? WebviewEvent
    {
        add { }
        remove { }
    }

    public bool OffersGuests => true;

    public string ChannelId => ClientConfiguration.ChannelId;

    private static bool WasGuest => LoginCtrl.RecordedLogin == (int)ePlatform.ePlatform_Guest;

    public void Init(int permissions)
    {
        if (WasGuest)
            Login(ePlatform.ePlatform_Guest);
    }

    public void Login(ePlatform platform) => Answer(platform switch
    {
        ePlatform.ePlatform_Guest => SignInGuest(),
        ePlatform.ePlatform_None => WasGuest ? SignInGuest() : new LoginRet { flag = LoginRet.LocalInvalid },
        ePlatform.ePlatform_Pellum => new LoginRet { flag = LoginRet.PellumNotInstalled, platform = platform },
        ePlatform.ePlatform_Zemmo => new LoginRet { flag = LoginRet.ZemmoNotInstalled, platform = platform },
        _ => new LoginRet { flag = LoginRet.Error, platform = platform },
    });

    /// <summary>Ends in a plain error: "not installed" would only lead here again.</summary>
    public void QrCodeLogin(ePlatform platform)
    {
        FloatingMessage.Show(FixedTexts.Format("{0} is not installed on this computer.", platform == ePlatform.ePlatform_Pellum ? "Pellum" : "Zemmo"));
        Answer(new LoginRet { flag = LoginRet.Error, platform = platform });
    }

    public bool IsPlatformInstalled(ePlatform platform) => false;

    /// <summary>The guest's file stays: it is the only key to his account.</summary>
    public void Logout() => Preferences.Delete(ClientConfiguration.Instance.PrefKeys.LoginType);

    public bool SwitchUser(bool toWakingAccount) => false;

    public void OpenUrl(string url, string algorithm) => DeviceInfo.OpenUrl(url);

    private static LoginRet SignInGuest()
    {
        try
        {
            var guest = LoadGuest().Split('\n');
            return new LoginRet
            {
                platform = ePlatform.ePlatform_Guest,
                open_id = guest[0],
                user_id = guest[0],
                token = [new TokenRet { type = TokenRet.GuestAccess, value = guest[1] }],
            };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            SCDebug.Exception("The guest's file can't be read or written", error);
            return new LoginRet { flag = LoginRet.Error, platform = ePlatform.ePlatform_Guest };
        }
    }

    /// <summary>One sound copy is enough. A new guest begins only when there is surely none.</summary>
    private static string LoadGuest()
    {
        var copies = guestFiles.Select(ResourceHelper.GetPersistentDataPath).ToDictionary(filename => filename, ReadGuest);
        var known = copies.Values.FirstOrDefault(copy => copy is not (null or OutOfReach));
        if (known == null && copies.ContainsValue(OutOfReach))
            throw new IOException("The guest may still have a sound copy.");
        var guest = known ?? ApplicationUtils.NewGuid() + "\n" + ApplicationUtils.NewGuid();
        foreach (var filename in copies.Keys.Where(filename => copies[filename] == null))
        {
            try
            {
                WriteGuest(filename, guest);
                known = guest;
            }
            catch (Exception error) when (known != null && error is IOException or UnauthorizedAccessException)
            {
                SCDebug.Warning("A copy of the guest's file can't be made anew", error);
            }
        }
        return guest;
    }

    private static string? ReadGuest(string filename)
    {
        try
        {
            return ProtectedFile.Read(filename) is { } guest ? Encoding.ASCII.GetString(guest) : null;
        }
        catch (Exception error) when (error is CryptographicException or InvalidDataException)
        {
            SCDebug.Warning("A copy of the guest's file is damaged", error);
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            SCDebug.Warning("A copy of the guest's file is out of reach", error);
            return OutOfReach;
        }
    }

    private static void WriteGuest(string filename, string guest)
    {
        if (File.Exists(filename))
            File.Move(filename, filename + ".damaged", true);
        ProtectedFile.Write(filename, Encoding.ASCII.GetBytes(guest));
    }

    private void Answer(LoginRet ret) => GameLoop.Post(() => LoginEvent?.Invoke(ret));
}
