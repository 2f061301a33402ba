/*
 * Holds plain settable data as an entity: three small numbers, all zero at first, and a set of
 * strings for cases such as air, ground, ship or water, which stay null until they are assigned.
 */
namespace com.stonecrow.vyr.entities;

public sealed partial class FireType : Entity
{
    public override int EntityType => 65;

    public sbyte Boom_style { get; set; }
    public sbyte BulletType { get; set; }
    public sbyte FireStyle { get; set; }
    public string PrefBoomAir { get; set; }
    public string PrefBoomBuilding { get; set; }
    public string PrefBoomGround { get; set; }
    public string PrefBoomInfantry { get; set; }
    public string PrefBoomShip { get; set; }
    public string PrefBoomVehicle { get; set; }
    public string PrefBoomWater { get; set; }
    public string PrefBullet { get; set; }
    public string PrefFire { get; set; }
    public string PrefFunnel { get; set; }
    public string PrefShootStart { get; set; }
}
