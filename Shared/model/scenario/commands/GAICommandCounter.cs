namespace com.stonecrow.vyr.entities.gai.gaicomm;

public partial class GAICommandCounter : GAICommand
{
    public const sbyte COUNTER_BU_CONSTR = 0;
    public const sbyte COUNTER_UN_TRAIN = 1;
    public const sbyte COUNTER_BU_LOSE = 2;
    public const sbyte COUNTER_UN_LOSE = 3;
    public const sbyte COUNTER_SIMPLE = 4;
    public const sbyte COUNTER_QUEST = 5;
    public const sbyte COUNTER_EVACUATE = 6;
    public const sbyte COUNTER_EVAC_REMOVE = 7;
    public const sbyte COUNTER_CHEST = 8;
    public const sbyte COUNTER_CHECKPOINT = 9;

    public override int EntityType => 1113;

    public sbyte BuUn { get; set; }
    public int Id { get; set; }
    public int Subtype { get; set; }
    public sbyte Type { get; set; }
}
