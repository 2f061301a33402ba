namespace com.stonecrow.vyr.scenes.battle;

/// <summary>How units flash and flicker when they hide or are detected; times are in seconds.</summary>
public sealed class ClientBattleAppearance
{
    public float UnitFoggyFlashingDuration { get; init; } = 0.8f;
    public float UnitDetectedFlashingDuration { get; init; } = 0.6f;
    public float UnitFlickeringDuration { get; init; } = 0.3f;
    public float UnitFoggyFlickeringColorS { get; init; } = 0.1f;
    public float UnitFoggyFlickeringColorV { get; init; } = 0.25f;
}

/// <summary>The colours by which one side is told from the others.</summary>
public sealed class ClientBattleSideAppearance
{
    public ClientBattleSide? Side { get; private set; }

    /// <summary>Its place among the scene's appearances; -1 while no side has it.</summary>
    public int Index { get; private set; } = -1;

    public float UnitHue { get; init; }
    public float BuildingHue { get; init; }
    public Color UnitFoggyColor { get; init; } = Color.White;
    public Color UnitFoggyDetectedColor { get; init; } = Color.White;
    public Color UnitInForestColor { get; init; } = Color.White;
    public Color UnitInForestDetectedColor { get; init; } = Color.White;
    public Color LightColor { get; init; } = Color.White;
    public Color FieldActionsColor { get; init; } = Color.White;
    public Color OtherColor { get; init; } = Color.White;
    public Color UnitMinimapColor { get; init; } = Color.White;
    public Color BuildingMinimapColor { get; init; } = Color.White;
    public Color OtherMinimapColor { get; init; } = Color.White;
    public Color ProgressBarColor { get; init; } = Color.White;
    public Color ProgressBarArrowColor { get; init; } = Color.White;
    public Color ProgressBarThumbColor { get; init; } = Color.White;
    public Color ChatBackgroundColor { get; init; } = Color.White;

    /// <summary>Shared by all units of the side that stand in a forest.</summary>
    public Material UnitInForestMaterial => field != null ? field : field = CreateForestMaterial();

    public EntityMaterialCreator UnitInForestMaterialCreator => field ??= new EntityMaterialCreatorConst(UnitInForestMaterial);

    /// <summary>A copy for each renderer, since a detected unit flashes by itself.</summary>
    public EntityMaterialCreator UnitInForestDetectedMaterialCreator => field ??= new EntityMaterialCreatorCopyCustomize(UnitInForestMaterial, null);

    public void Initiate(ClientBattleSide side, int index) => (Side, Index) = (side, index);

    private Material CreateForestMaterial()
    {
        var shader = ClientBattleContext.Screen.UnitInForestShader;
        return new(shader) { Color = UnitInForestColor, Name = $"{shader.Name} (i{Index})" };
    }
}

/// <summary>The colours of what belongs to no side.</summary>
public sealed class ClientBattleNeutralSideAppearance
{
    public Color OtherColor { get; init; } = Color.White;
    public Color UnitMinimapColor { get; init; } = Color.White;
    public Color BuildingMinimapColor { get; init; } = Color.White;
    public Color OtherMinimapColor { get; init; } = Color.White;
}

/// <summary>The pulsing preview of a building that is being placed.</summary>
public sealed class NewBuildingAppearance
{
    public float PingPongAlphaDuration { get; init; }
    public float AlphaMin { get; init; }
    public float AlphaMax { get; init; }
    public Color ValidPlaceColor { get; init; }
    public Color InvalidPlaceColor { get; init; }
}
