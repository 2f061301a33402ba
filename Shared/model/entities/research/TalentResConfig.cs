/*
 * Places a talent in its tree by row and column and describes its unit, owner, quality and opening
 * points.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A cell of a talent tree.</summary>
public partial class TalentResConfig : Entity
{
    public override int EntityType => EntityTypes.TALENT_RES;

    public string Name { get; set; }
    /// <summary>
    /// A plain int here, whereas PublicProfile uses the Fraction type.
    /// </summary>
    public int Fraction { get; set; }
    public int UnitType { get; set; }
    public int Owner { get; set; }
    public int Type { get; set; }
    public int Row { get; set; }
    public int Col { get; set; }
    public int Contrib { get; set; }
    public string Lvl_id { get; set; }
    public string Icon { get; set; }
    public int OpenPoint { get; set; }
    public int Quality { get; set; }
}
