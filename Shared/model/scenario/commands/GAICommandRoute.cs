namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandRoute : GAICommand
{
    public const sbyte ROUTE_TYPE_LAND = 0;
    public const sbyte ROUTE_TYPE_WATER = 1;
    public const sbyte ROUTE_TYPE_MIXED = 2;
    public const sbyte ROUTE_TYPE_PATROL = 3;
    public const sbyte ROUTE_TYPE_CARAVAN = 4;
    public const sbyte ROUTE_TYPE_FIGHTER = 5;
    public const sbyte ROUTE_TYPE_BOMBER = 6;
    public const sbyte ROUTE_TYPE_NUCLEAR = 7;

    public override int EntityType => 1151;

    public sbyte Base { get; set; }
    public GAICoordinate[] Coordinates { get; set; }
    public sbyte Corners { get; set; }
    public sbyte Ignore { get; set; }
    public sbyte Speed { get; set; }
    public sbyte Trooped { get; set; }
    public sbyte Type { get; set; }

    public override GAICommand cloneMe()
    {
        GAICommandRoute copy = (GAICommandRoute)base.cloneMe();
        copy.Coordinates = GAICopy.of(Coordinates);
        return copy;
    }

    public override sbyte checkBase() => Base;
}
