/*
 * Defines a mission as static data: its map, side, texts, time and radius bounds, and rewards. A
 * Region lists its missions as these objects, while MissionResult and PublicBattleResults point
 * back to one to say which mission they concern. Map and Fraction are object references, whereas
 * Rank and Type are bare numbers.
 */
namespace com.stonecrow.vyr.entities;

public partial class MissionDescription : Entity
{
    public override int EntityType => 70;

    public int ActRadiusMax { get; set; }
    public int ActRadiusMin { get; set; }
    public int AiVersion { get; set; }
    /// <summary>
    /// AimStr and AimXp are separate arrays with no length check here, so code that pairs them by
    /// index must make sure both are long enough.
    /// </summary>
    public string[] AimStr { get; set; }
    public int[] AimXp { get; set; }
    public string Alliance { get; set; }
    public string AutoAI { get; set; }
    public string Bt1 { get; set; }
    public string Bt2 { get; set; }
    public string Bt3 { get; set; }
    public string Bt4 { get; set; }
    public string Bt5 { get; set; }
    public string Bt6 { get; set; }
    public int Credits1 { get; set; }
    public int Credits3 { get; set; }
    public string Desc { get; set; }
    public int Exp { get; set; }
    public Fraction Fraction { get; set; }
    public string Gai { get; set; }
    public MapDescription Map { get; set; }
    public int MapRotation { get; set; }
    public string Minimap_coordinate { get; set; }
    public string Minimap_stand { get; set; }
    public string Name { get; set; }
    public int NeedTransform { get; set; }
    public int Players { get; set; }
    public int Pos1 { get; set; }
    public int Pos2 { get; set; }
    public bool PveSatellite { get; set; }
    public int Rank { get; set; }
    public int Rankmaps { get; set; }
    public string Side_color { get; set; }
    public int TimeMax { get; set; }
    public int TimeMin { get; set; }
    public int Type { get; set; }
    public int Xp2 { get; set; }
    public int Xp3 { get; set; }
    public int XpMax { get; set; }
    public int kXp { get; set; }
}
