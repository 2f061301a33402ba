namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

/// <summary>A placement to begin or to take up again. Without a location the handler looks for one.</summary>
public sealed record GHBuildingSetArgs(BuildingType Prototype, bool IsRedeploy, GHBuildingSetArgs.BuildingSetLocation? Location)
{
    /// <summary>The cell of the footprint with the lowest x and y, and the world angle in degrees.</summary>
    public sealed record BuildingSetLocation(Point2i Cell, short Angle);
}
