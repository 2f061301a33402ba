/*
 * Defines a kind of medal: its name, four icon strings and three small numbers.
 */
namespace com.stonecrow.vyr.entities;

public partial class MedalType : Entity
{
    public override int EntityType => 57;

    public string IconBar { get; set; }
    public string IconLeague { get; set; }
    public string IconMedal { get; set; }
    public string IconPic { get; set; }
    public string Name { get; set; }
    /// <summary>
    /// Type, Value and Weight are signed bytes, so they must stay within -128 to 127.
    /// </summary>
    public sbyte Type { get; set; }
    public sbyte Value { get; set; }
    public sbyte Weight { get; set; }
}
