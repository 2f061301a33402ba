/*
 * Plain state of a headquarters redeployment, with references to two buildings, Bu and BuOld.
 */
namespace com.stonecrow.vyr.entities;

public partial class RedeployHQ : StoneCrowSerializable
{
    public int Accelerate { get; set; }
    public bool Active { get; set; }
    public Building Bu { get; set; }
    public Building BuOld { get; set; }
    public sbyte Level { get; set; }
    public int TickNextUpg { get; set; }
}
