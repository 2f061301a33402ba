/*
 * Holds the state of one weapon; WeaponAct moves Tick through the round of WeType, back to 0 at
 * RoundLen, and finds the shot due in it.
 */
namespace com.stonecrow.vyr.entities;

/// <summary>A weapon of a unit or a building.</summary>
public sealed partial class Weapon : StoneCrowSerializable
{
    public int Dps { get; set; }
    public Dynamic Obj { get; set; }
    public int ObjId { get; set; }
    public Dynamic ObjTerritory { get; set; }
    public short Orient { get; set; }
    public short OrientDest { get; set; }
    public bool ReadyToShoot { get; set; }
    public sbyte State { get; set; }
    public short Tick { get; set; }
    public WeaponType WeType { get; set; }
}
