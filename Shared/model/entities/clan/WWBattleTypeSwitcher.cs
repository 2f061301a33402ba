/*
 * Holds one flag for each kind of battle, with constants that number the kinds both as indexes and
 * as bits.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>The kinds of world-war battles that the player accepts.</summary>
public partial class WWBattleTypeSwitcher : PlainRecord
{
    public const int VALUE_CONFRONTATION = 0;
    public const int VALUE_DOMINATION = 1;
    public const int VALUE_MANEUVERS = 2;
    /// <summary>
    /// The number of kinds, not a kind: valid indexes are 0 to 2.
    /// </summary>
    public const int VALUE_COUNT = 3;
    /// <summary>
    /// Each bit is 1 shifted left by its index: maneuvers, index 2, gives 4. All three together
    /// make 7.
    /// </summary>
    public const int BIT_CONFRONTATION = 1;
    public const int BIT_DOMINATION = 2;
    public const int BIT_MANEUVERS = 4;

    public bool Confrontation { get; set; }
    public bool Domination { get; set; }
    public bool Maneuvers { get; set; }
}
