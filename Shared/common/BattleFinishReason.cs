/*
 * Gives each ending of a battle a fixed number; an unset value reads as None.
 */
namespace com.stonecrow.common;

/// <summary>Why a battle ended.</summary>
public enum BattleFinishReason
{
    None = 0,
    Normal = 1,
    BattleException = 2,
    BattleHung = 3,
    BattleTooLong = 4,
    BattleNotStarted = 5,
    Surrender = 6,
    Flee = 7,
    Cheat = 8,
    WinButton = 9,
    Timeout = 10,
}
