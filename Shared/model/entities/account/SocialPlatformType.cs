namespace com.stonecrow.vyr.entities;

/// <summary>The platforms on which a player can be known.</summary>
public enum SocialPlatformType
{
    Unknow = 0,
    GameCenter = 1,
    PlayGames = 2,
    Guest = 3,
    Apple = 6,
}
