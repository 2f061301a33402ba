/*
 * Lists battle difficulties; Normal is zero, the default value.
 */
namespace com.stonecrow.vyr.config;

public enum ClientBattleDifficulty
{
    Normal,
    Hard,
    Heroic,
    Heroic2,
    Heroic3,
    Heroic4,
    Heroic5,
    Heroic6,
}
