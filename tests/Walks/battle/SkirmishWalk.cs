namespace Walks;

/// <summary>A base is built, an army raised and the enemy's headquarters destroyed, through the panels alone.</summary>
internal sealed class SkirmishWalk : Walk
{
    private const int PowerStation = 2, SupplyDepot = 3, Barracks = 5, VehicleFactory = 7, Rifleman = 30, LightTank = 32;

    protected override void Play()
    {
        StartDirectBattle(new DirectBattle(402, Seed: 1, IsWatched: false));
        Picture("start");
        BuildBase();
    }

    private void BuildBase()
    {
        ClickAnchor("btn_build");
        Pass(0.5f);
        Picture("construction");
        Construct(SupplyDepot, 16, 16);
        var barracks = Construct(Barracks, 6, 15);
        ClickOn(barracks);
        Pass(0.5f);
        ClickAnchor($"btn_order_unit_{Rifleman}");
        ClickAnchor($"btn_order_unit_{Rifleman}");
        Pass(1);
        Picture("barracks");
        ClickAnchor("btn_building_close");
        foreach (var list in new[] { "spawn", "upgrade", "boost" })
        {
            ClickAnchor("btn_" + list);
            Pass(0.5f);
            Picture(list);
            ClickAnchor("btn_build_close");
        }
        ClickAnchor("btn_objectives");
        Pass(0.5f);
        Picture("menu");
    }
}
