namespace com.stonecrow.vyr.entities.battle;

/// <summary>Flight plans of fighters and bombers.</summary>
public static partial class FlightAct
{
    public const sbyte AIRPORT_SLOTS_COUNT = 4;
    public const short FL_RES_OK = 0;
    public const short FL_RES_TOO_CLOSE = 1;
}
