namespace com.stonecrow.vyr.platform;

/// <summary>The platforms that players sign in with.</summary>
public enum ePlatform
{
    ePlatform_None = 0,
    ePlatform_Pellum = 1,
    ePlatform_Zemmo = 2,
    ePlatform_ZemmoHall = 4,
    ePlatform_Guest = 5,
    ePlatform_Apple = 7,
}

/// <summary>A secret of a signed-in account. Its text tells nothing.</summary>
public sealed class TokenRet
{
    public const int GuestAccess = 6;

    public int type { get; init; }

    public string value { get; init; } = "";
}

/// <summary>How a platform's sign-in ended.</summary>
public sealed partial class LoginRet
{
    public const int Success = 0;
    public const int Error = -1;

    /// <summary>The stored sign-in has expired.</summary>
    public const int LocalInvalid = -2;
    public const int ZemmoNotInstalled = 1004;
    public const int PellumNotInstalled = 2000;
    public const int NeedRealName = 3005;

    public int flag { get; init; }

    public ePlatform platform { get; init; }

    public string open_id { get; init; } = "";

    public List<TokenRet> token { get; init; } = [];

    public string GetAccessToken() => token.Count == 0 ? "" : token[0].value;

    public override string ToString() => "{flag=" + flag + ", platform=" + platform + ", open_id=" + open_id + "}";
}
