namespace Walks;

// What a player does with the panels of a battle.
internal abstract partial class Walk
{
    protected static ClientBattleSideOwn OwnSide => ClientBattleContext.OwnSide;

    /// <summary>An element by the name that tutorials know it by.</summary>
    protected void ClickAnchor(string name) => Click(PointAtAnchor(name));

    protected Vector2 PointAtAnchor(string name) =>
        Point($"\"{name}\"", () => ClientBattleContext.TutorialController.GetTutorialWidget(name, false).IsAlive(out var widget) ? [widget.SceneObject] : []);

    /// <summary>Reads what a person in a mission says, and goes on.</summary>
    protected void DismissDialog()
    {
        Find("generalDialog/box");
        Pass(1);
        Click("generalDialog/anywhere");
        WaitUntilGone("generalDialog/box");
    }

    /// <summary>From the list to the finished building.</summary>
    protected ClientBuilding Construct(int typeId, int x, int y)
    {
        var (type, before) = (OwnSide.BuildingPrototypes.Values.First(type => EntityUtils.NormalizePrototypeId(type.Id) == typeId), OwnSide.Buildings.ToList());
        HurryUntil($"there is money for {type.ModelName}", () => OwnSide.Gold >= type.Levels[0].Price, 200);
        if (Mode != GUIBattleLayoutType.BuildingList)
            ClickAnchor("btn_build");
        ClickAnchor($"btn_bldlist_item_{typeId}");
        PlaceBuildingAt(x, y);
        WaitUntil($"{type.ModelName} is begun", () => OwnSide.Buildings.Except(before).Any(), 5);
        var building = OwnSide.Buildings.Except(before).First();
        HurryUntil($"{type.ModelName} stands", () => !building.Constructing, 100);
        return building;
    }
}
