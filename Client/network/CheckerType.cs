namespace com.stonecrow.common.network;

/// <summary>How an answer proves that the internet is there.</summary>
public enum CheckerType
{
    /// <summary>The page must be empty.</summary>
    Blank = 0,

    /// <summary>The status must be 204, which no login page of a hotel gives.</summary>
    Generate204 = 1,
}
