namespace com.stonecrow.vyr.messages.session;

/// <summary>Why the client leaves. Negative values are planned, positive ones are failures.</summary>
public enum LogoutReason
{
    ResetAccount = -9,
    BattleIsFinished = -8,
    SocialSignOut = -7,
    ChangeProfile = -6,
    RedirectToMainServer = -5,
    UserQuit = -4,
    Quit = -3,
    Pause = -2,
    None = -1,
    Unknown = 0,
    ConnectionTroubles = 1,
    Error = 2,
    Exception = 3,
    AuthFailed = 4,
    Failed = 5,
    TimeDiscrepancy = 6,
}
