namespace com.stonecrow.vyr.scenes.logon;

/// <summary>A piece of land for pictures and movies.</summary>
public class Stage : SceneComponent
{
    private const int CellsPerSign = 2;
    private const float RockHeight = 1.6f;

    /// <summary>Signs as in the maps.</summary>
    [FromTemplate] private string[] m_rows = [];

    protected override void OnCreated()
    {
        int width = m_rows[0].Length * CellsPerSign, height = m_rows.Length * CellsPerSign;
        var grid = new GroundGrid(width, height, seed: 1);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var sign = m_rows[y / CellsPerSign][x / CellsPerSign];
                grid.SetCell(x, y, SurfaceOf(sign), sign == '#' ? RockHeight : 0);
            }
        }
        GroundBuilder.Build(grid, Templates.FindLayer("ground")!.Value, Templates.FindLayer("water")!.Value).Transform.SetParent(Transform, false);
    }

    private static string SurfaceOf(char sign) => sign switch
    {
        ',' => "earth",
        'T' => "forest",
        '~' => "water",
        ':' => "shore",
        '#' => "rock",
        _ => "grass",
    };
}

/// <summary>Models that act alike: they play one clip, and with an aim and a flash they fire at the land around it.</summary>
public class StageTroop : SceneComponent
{
    [FromTemplate] private Color m_side = Color.White;
    [FromTemplate] private string m_clip = "";
    [FromTemplate(Optional = true)] private Transform? m_aim;
    [FromTemplate(Optional = true)] private SceneObject? m_flash;
    [FromTemplate(Optional = true)] private SceneObject? m_hit;
    [FromTemplate] private float m_spread = 2.5f;
    [FromTemplate] private float m_pause = 2;

    /// <summary>In the colour of a side, as battles do it.</summary>
    public static void Paint(SceneObject model, Color side) => Paint(model, SideColors.HueOf(side));

    public static void Paint(SceneObject model, float hue)
    {
        foreach (var material in model.GetComponentsInChildren<MeshRenderer>(true).SelectMany(renderer => renderer.Materials))
            BattleEmberUtils.InitiateHueRecoloringMaterial(material, hue);
    }

    protected override void OnFirstUpdate()
    {
        Paint(SceneObject, m_side);
        // Every showing is the same.
        var chance = new Random(Transform.ChildCount);
        foreach (var actor in GetComponentsInChildren<ClipPlayer>())
        {
            if (m_clip != "")
                actor.Play(m_clip);
            if (m_aim != null && m_flash != null)
                StartRoutine(Fire(actor, m_aim, chance));
        }
    }

    private IEnumerator Fire(ClipPlayer actor, Transform aim, Random chance)
    {
        var muzzle = actor.GetComponentsInChildren<Transform>().First(node => node.Name == "muzzle");
        for (var wait = chance.NextSingle(); ; wait = 0.5f + chance.NextSingle())
        {
            yield return RoutineWait.Seconds(wait * m_pause);
            actor.Play("shoot1");
            Show(m_flash, muzzle, default);
            Show(m_hit, aim, new Vector3(chance.NextSingle() - 0.5f, 0, chance.NextSingle() * 2 - 1) * m_spread);
        }
    }

    /// <summary>What is left of the effects goes with the stage.</summary>
    private static void Show(SceneObject? effect, Transform place, Vector3 offset)
    {
        if (effect != null)
            SceneObject.Clone(effect, place, false).Transform.LocalPosition = offset;
    }
}

/// <summary>Lets a movie end although the clips of its models would go on for ever.</summary>
public class StageMovie : SceneComponent
{
    public void End() => SceneObject.SetActive(false);
}

/// <summary>Cuts off of a picture what doesn't fit the shape of its widget.</summary>
public class CroppedPicture : SceneComponent
{
    /// <summary>How far to the right of the widget's middle that of the picture stands.</summary>
    [FromTemplate(Optional = true)] private float m_shift;

    private UITexture m_widget = null!;

    protected override void OnCreated() => m_widget = GetComponent<UITexture>()!;

    protected override void OnLateUpdate()
    {
        if (m_widget.MainTexture == null || m_widget.Height <= 0)
            return;
        var excess = (float)m_widget.MainTexture.Width / m_widget.MainTexture.Height / ((float)m_widget.Width / m_widget.Height);
        float width = MathF.Min(1, 1 / excess), height = MathF.Min(1, excess);
        var left = (1 - width) / 2 - m_shift * width / m_widget.Width;
        m_widget.UVRect = new Rect(Math.Clamp(left, 0, 1 - width), (1 - height) / 2, width, height);
    }
}
