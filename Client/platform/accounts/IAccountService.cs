namespace com.stonecrow.vyr.platform;

/// <summary>Who the player is.</summary>
public interface IAccountService
{
    event Action<LoginRet>? LoginEvent;

    /// <summary>A page of <see cref="OpenUrl"/> has sent something.</summary>
    event Action<string>? WebviewEvent;

    /// <summary>Anybody may play without an account.</summary>
    bool OffersGuests { get; }

    string ChannelId { get; }

    /// <summary>Repeats the last sign-in, if there was one.</summary>
    void Init(int permissions);

    /// <summary>No platform means the last one.</summary>
    void Login(ePlatform platform);

    void QrCodeLogin(ePlatform platform);

    bool IsPlatformInstalled(ePlatform platform);

    void Logout();

    /// <summary>Goes over to the account that woke the game, or stays. False when that is refused.</summary>
    bool SwitchUser(bool toWakingAccount);

    void OpenUrl(string url, string algorithm);
}
