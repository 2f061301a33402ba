/*
 * Describes where and how a battle is fought: its map, kind, fraction, rewards, aims and limits.
 * Type picks the kind from the constants, and most other properties are plain values for the
 * reader to interpret. The two bools at the end are worked out from int properties on each read,
 * so they follow any change to them.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A mission of the campaign, or a map of the other kinds of battle.</summary>
[TextFields(nameof(Name), nameof(Type), nameof(Map))]
public partial class MissionDescription : Entity
{
    /// <summary>
    /// Campaign missions have a type for each side, 1 and 2; the numbers from 3 on are battles of
    /// other kinds.
    /// </summary>
    public const int TYPE_CONFEDERATION_PVE = 1;
    public const int TYPE_RESISTANCE_PVE = 2;
    public const int TYPE_PVP = 3;
    public const int TYPE_PVP_BOT = 4;
    public const int TYPE_PVP_SKIRMISH = 5;
    public const int TYPE_PVP_MULTI_BOT = 6;
    public const int TYPE_PVP_3v3 = 7;
    public const int TYPE_PVP_BOT_3v3 = 8;
    /// <summary>
    /// Carries on the TYPE_ numbering at 9 despite the other prefix, so a new type must not reuse 9
    /// to 11.
    /// </summary>
    public const int CLAN_COMPETITION_1v1 = 9;
    public const int CLAN_COMPETITION_2v2 = 10;
    public const int CLAN_COMPETITION_3v3 = 11;
    /// <summary>
    /// The FIRST_MISSION_ constants are not values of Type. This one is 0, the same as an int that
    /// was never set.
    /// </summary>
    public const int FIRST_MISSION_CONFEDERATION = 0;
    public const int FIRST_MISSION_CONFEDERATION_AB = 198;
    public const int FIRST_MISSION_RESISTANCE = 200;
    public const int FIRST_MISSION_RESISTANCE_AB = 398;

    public override int EntityType => EntityTypes.MISSION_DESCRIPTION;

    public MapDescription Map { get; set; }
    public int MapRotation { get; set; }
    public int Type { get; set; }
    public string Gai { get; set; }
    public Fraction Fraction { get; set; }
    public string Name { get; set; }
    public string Desc { get; set; }
    public int XpMax { get; set; }
    public int Xp2 { get; set; }
    public int Xp3 { get; set; }
    public int Credits1 { get; set; }
    public int Credits3 { get; set; }
    public int kXp { get; set; }
    /// <summary>
    /// A separate array from AimStr; nothing here makes their lengths agree, so check both before
    /// using one index for the two.
    /// </summary>
    public int[] AimXp { get; set; }
    public string[] AimStr { get; set; }
    public int Players { get; set; }
    public int TimeMin { get; set; }
    public int TimeMax { get; set; }
    public int AiVersion { get; set; }
    public int ActRadiusMin { get; set; }
    public int ActRadiusMax { get; set; }
    public int Exp { get; set; }
    public bool PveSatellite { get; set; }
    public int Pos1 { get; set; }
    public int Pos2 { get; set; }
    public int Rankmaps { get; set; }
    public int NeedTransform { get; set; }
    public string Bt1 { get; set; }
    public string Bt2 { get; set; }
    public string Bt3 { get; set; }
    public string Bt4 { get; set; }
    public string Bt5 { get; set; }
    public string Bt6 { get; set; }
    public int Rank { get; set; }
    public string Minimap_coordinate { get; set; }
    public string Minimap_stand { get; set; }
    public string Side_color { get; set; }
    public string Alliance { get; set; }
    public string AutoAI { get; set; }

    /// <summary>
    /// Only exactly 1 counts as open; 0, 2 or a negative number gives false.
    /// </summary>
    public bool rankOpen => Rankmaps == 1;
    /// <summary>
    /// Differs from NeedTransform only in the case of its first letter: that one is the int that
    /// can be set, this one the answer read from it.
    /// </summary>
    public bool needTransform => NeedTransform == 1;
}
