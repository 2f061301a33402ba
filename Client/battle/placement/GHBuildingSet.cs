namespace com.stonecrow.vyr.scenes.battle.map.input.gesturehandlers;

public partial class GHBuildingSet : AbstractGestureHandler
{
    public Point2i LocatedCell => throw Unbuilt.Yet;
    public short Angle => throw Unbuilt.Yet;
    public Recti LocatedRect => throw Unbuilt.Yet;
    public void SetFirstHeadquarterPosition(Point2i cell) => throw Unbuilt.Yet;
    public void SetRestrictionArea(Recti area) => throw Unbuilt.Yet;
    public void ButtonOkClick() => throw Unbuilt.Yet;
    public void ButtonCancelClick() => throw Unbuilt.Yet;
}
