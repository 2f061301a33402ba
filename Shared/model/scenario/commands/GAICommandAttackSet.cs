namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandAttackSet : GAICommand
{
    public const sbyte TYPE_LAND_WATER = 0;
    public const sbyte TYPE_LAND = 1;
    public const sbyte TYPE_WATER = 2;
    public const sbyte TYPE_FIGHTER = 3;
    public const sbyte TYPE_BOMBER = 4;
    public const sbyte TYPE_NUCLEAR = 5;

    public override int EntityType => 1101;

    public sbyte Base { get; set; }
    public int Interval { get; set; }
    public sbyte Type { get; set; }

    public override sbyte checkBase() => Base;
}
