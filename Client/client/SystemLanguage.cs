namespace com.stonecrow.vyr.config;

/// <summary>The languages that the client itself knows by their codes; locales may have others.</summary>
public enum SystemLanguage
{
    English = 10,
    Russian = 30,
    ChineseSimplified = 40,
    Unknown = 42,
}
