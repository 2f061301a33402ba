/*
 * Names the kinds, models and states of battle objects. The create commands cast plain integers to
 * the type and model enums, so reordering their members changes what appears.
 */
namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary><see cref="Default"/> is a container of resources.</summary>
public enum ClientEventObjectType { Default, BoxBlue, BoxRed, BoxGold, Special }

public enum ClientEventObjectModelType { Default, BoxBlue, BoxRed, BoxGold, BoxBig, PumpkinGood, PumpkinBad, Tree, SignalRocket }

public enum ClientFlagModelType { Default, Flag_3, Flag_4 }

/// <summary>
/// Starts at 1, so a mine not yet initiated, with state 0, is in none of these states.
/// </summary>
public enum ClientMineState : byte { Placed = 1, Laid, Destroyed }

[Flags]
public enum ClientBonusBoxStates : byte { None = 0, Active = 1, Takeable = 2, CaptureAreaVisible = 32, Captured = 64, Dead = 128 }

[Flags]
public enum ClientCheckPointStates : byte { None = 0, Active = 1, CaptureAreaVisible = 32, Dead = 64 }
