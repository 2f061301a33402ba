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
    ePlatform_PellumVideoLive = 8,
}

/// <summary>A secret of a signed-in account. Its text tells nothing.</summary>
public sealed class TokenRet
{
    public const int ZemmoAccess = 1;
    public const int ZemmoPay = 2;
    public const int PellumAccess = 3;
    public const int GuestAccess = 6;
    public const int AppleAccess = 8;

    public int type { get; init; }

    public string value { get; init; } = "";

    public long expiration { get; init; }
}

/// <summary>How a platform's sign-in ended. Its text tells nothing of the player.</summary>
public sealed class LoginRet
{
    public const int Success = 0;
    public const int Error = -1;

    /// <summary>The stored sign-in has expired.</summary>
    public const int LocalInvalid = -2;
    public const int ZemmoNotInstalled = 1004;
    public const int PellumNotInstalled = 2000;
    public const int NeedRealName = 3005;

    public int flag { get; init; }

    public string desc { get; init; } = "";

    public ePlatform platform { get; init; }

    public string open_id { get; init; } = "";

    public string user_id { get; init; } = "";

    public string pf { get; init; } = "";

    public string pf_key { get; init; } = "";

    public string extra_json { get; init; } = "";

    public List<TokenRet> token { get; init; } = [];

    public string GetTokenByType(int type) => token.Find(one => one.type == type)?.value ?? "";

    public string GetAccessToken() => platform switch
    {
        ePlatform.ePlatform_Pellum => GetTokenByType(TokenRet.PellumAccess),
        ePlatform.ePlatform_Zemmo or ePlatform.ePlatform_ZemmoHall => GetTokenByType(TokenRet.ZemmoAccess),
        ePlatform.ePlatform_Guest => GetTokenByType(TokenRet.GuestAccess),
        ePlatform.ePlatform_Apple => GetTokenByType(TokenRet.AppleAccess),
        _ => "",
    };

    public string GetPayToken() => GetTokenByType(TokenRet.ZemmoPay);

    public override string ToString() => "{flag=" + flag + ", platform=" + platform + "}";
}
