/*
 * Masks that are joined with | into the int Spec of a UnitStateType and tested there with &. The
 * Spec of a UnitType is a different thing: a single small number, not a set of these bits.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The orders and changes of mode that a unit accepts in a state, one bit each.</summary>
public static class UnitStateSpecType
{
    /// <summary>
    /// UnitStateType.init derives Moving from this bit alone, not from Speed, so a later change to
    /// Spec leaves Moving stale until init runs again.
    /// </summary>
    public const int SPEC_MOVABLE = 1 << 0;
    public const int SPEC_PATROL = 1 << 1;
    public const int SPEC_BOMBARD = 1 << 2;
    public const int SPEC_BOMBER = 1 << 3;
    public const int SPEC_TO_SIEGE = 1 << 4;
    public const int SPEC_FROM_SIEGE = 1 << 5;
    public const int SPEC_TO_SHIELD = 1 << 6;
    public const int SPEC_FROM_SHIELD = 1 << 7;
    public const int SPEC_TO_FOG = 1 << 8;
    public const int SPEC_FROM_FOG = 1 << 9;
    public const int SPEC_DEFEND = 1 << 10;
    public const int SPEC_PSI_ATTACK = 1 << 11;
    public const int SPEC_MINE_GROUND = 1 << 12;
    public const int SPEC_MINE_BUILDING = 1 << 13;
    public const int SPEC_FIGHTERS_GUARD = 1 << 14;
    public const int SPEC_AIRCRAFT_REBASE = 1 << 15;
    public const int SPEC_HOLD_POSITION = 1 << 16;
    public const int SPEC_HIDE = 1 << 17;
    public const int SPEC_UNHIDE = 1 << 18;
    public const int SPEC_DEMINE = 1 << 19;
    public const int SPEC_DONT_SHOOT = 1 << 20;
    public const int SPEC_CAN_SHOOT = 1 << 21;
    public const int SPEC_TAKE_POSITIONS = 1 << 22;
    public const int SPEC_SAME_SPEED = 1 << 23;
    public const int SPEC_LOAD = 1 << 24;
    public const int SPEC_UNLOAD = 1 << 25;
    public const int SPEC_LOADED = 1 << 26;
    public const int SPEC_TO_BUFF = 1 << 27;
    /// <summary>
    /// Bit 28, or 268435456, so a set needs a full int; 1 &lt;&lt; 31 would be the sign bit.
    /// </summary>
    public const int SPEC_FROM_BUFF = 1 << 28;
}
