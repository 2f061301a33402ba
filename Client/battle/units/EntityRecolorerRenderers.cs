/*
 * Swaps the shared materials of an entity's renderers for ones made by a material creator, and
 * puts the sources back on Free. The base constructor does the whole swap. The animated subclass
 * then starts a routine that passes a phase within the cycle to Apply, where the concrete classes
 * colour the replacements. Constructor, routine and Free share the Materials list, so the routine
 * has nothing left to colour once Free has emptied it. The owner has to call Free, or the entity
 * keeps the replacements.
 */
namespace com.stonecrow.vyr.scenes.battle.entities.recolorerRenderers;

/// <summary>Gives all renderers of an entity other materials, from its construction until it is freed.</summary>
public class EntityRecolorerRenderers
{
    private readonly EntityMaterialCreator m_materialCreator;
    /// <summary>
    /// Keeps the source beside its renderer because Replace overwrites SharedMaterial, after which
    /// the renderer no longer leads back to it.
    /// </summary>
    private readonly List<(Renderer Renderer, Material Source)> m_materialByRenderer;

    public EntityRecolorerRenderers(IClientRenderable entity, EntityMaterialCreator materialCreator)
    {
        ArgumentNullException.ThrowIfNull(entity);
        m_materialCreator = materialCreator ?? throw new ArgumentNullException(nameof(materialCreator));
        m_materialByRenderer = new(entity.Renderers.Length);
        Materials = new(entity.Renderers.Length);
        foreach (var renderer in entity.Renderers)
        {
            // A renderer without a live material is logged and enters neither list, so Materials
            // can be shorter than the entity's renderer array and must not be indexed in parallel
            // with it.
            if (renderer.SharedMaterial.IsAlive(out var source))
                Replace(renderer, source);
            else
                SCDebug.ErrorContext("EntityRecolorerRenderers::Error replacing of material: renderer.sharedMaterial is null",
                    new ClientEventPairList { { CEParamNameS.RendererName, renderer.Name }, { CEParamNameS.Entity, entity } }, renderer);
        }
    }

    /// <summary>The replacements, one for each renderer.</summary>
    public List<Material> Materials { get; }

    /// <summary>Of the model's own first material.</summary>
    public Color MainColor { get; private set; } = Color.White;

    public virtual void Free()
    {
        // Sources go back before the replacements are destroyed, so that no renderer is left
        // holding a destroyed material. Both lists end up empty, which makes a second call do
        // nothing.
        foreach (var (renderer, source) in m_materialByRenderer)
            renderer.SharedMaterial = source;
        m_materialByRenderer.Clear();
        foreach (var material in Materials)
            m_materialCreator.DestroyMaterial(material);
        Materials.Clear();
    }

    private void Replace(Renderer renderer, Material source)
    {
        // Must be tested before the Add below: the list is empty only for the first renderer that
        // has a live material. If there is none, MainColor stays white.
        if (Materials.Count == 0)
            MainColor = source.Color;
        m_materialByRenderer.Add((renderer, source));
        Materials.Add(m_materialCreator.CreateMaterial(source));
        renderer.SharedMaterial = Materials[^1];
    }
}

/// <summary>Changes the replacements' colour in every frame, over and over.</summary>
public abstract class EntityRecolorerRenderersAnimated : EntityRecolorerRenderers
{
    private bool m_run = true;

    /// <summary>The first step is taken here already: subclasses keep their values in field initialisers.</summary>
    protected EntityRecolorerRenderersAnimated(IClientRenderableCoroutinable entity, EntityMaterialCreator materialCreator, float duration)
        : base(entity, materialCreator) => entity.StartRoutine(Animate(Clock.Time, duration));

    public override void Free()
    {
        // The routine is not stopped from here. It sees the flag when it is next resumed and ends
        // then.
        m_run = false;
        base.Free();
    }

    /// <summary>1 at the beginning of a cycle, 0 from the given share of it on.</summary>
    protected static float FlickeringWeight(float delta, float share) => MathF.Max(1 - delta / share, 0);

    /// <summary>
    /// Starts again from 0 after each length: time 2.5 with length 2 gives 0.5, hence a delta of
    /// 0.25 in Animate.
    /// </summary>
    protected virtual float GetFlickeringValue(float time, float length) => MathEx.Repeat(time, length);

    /// <summary>
    /// The first call can come before a subclass's constructor body has run. Captured primary
    /// constructor parameters, as used below, are stored before that and can be read here.
    /// </summary>
    protected abstract void Apply(Material material, float delta);

    private IEnumerator Animate(float startTime, float duration)
    {
        while (m_run)
        {
            // Dividing by duration turns seconds into a share of the cycle, so duration has to be
            // above zero.
            var delta = GetFlickeringValue(Clock.Time - startTime, duration) / duration;
            foreach (var material in Materials)
                Apply(material, delta);
            yield return null;
        }
    }
}

public class EntityRecolorerRenderersDetected(IClientRenderableCoroutinable entity, EntityMaterialCreator materialCreator, Color colorMax, float duration,
    float flickeringDuration) : EntityRecolorerRenderersAnimated(entity, materialCreator, duration)
{
    protected override void Apply(Material material, float delta)
    {
        material.Color = Color.LerpUnclamped(MainColor, colorMax, delta);
        // flickeringDuration is a share of the cycle, not seconds: with 0.25, a delta of 0.1 gives
        // 1 - 0.4 = 0.6, and from 0.25 on the weight is 0.
        material.SetFloat("_FlickeringDelta", FlickeringWeight(delta, flickeringDuration));
    }
}

public class EntityRecolorerRenderersHidden(IClientRenderableCoroutinable entity, EntityMaterialCreator materialCreator, Color colorMax, float duration)
    : EntityRecolorerRenderersAnimated(entity, materialCreator, duration)
{
    /// <summary>
    /// Runs up and back down instead of jumping to the start, so a full there-and-back takes twice
    /// the duration: time 2.5 with length 2 gives 1.5.
    /// </summary>
    protected override float GetFlickeringValue(float time, float length) => MathEx.PingPong(time, length);

    protected override void Apply(Material material, float delta) => material.Color = Color.LerpUnclamped(MainColor, colorMax, delta);
}

public class UnitRecolorerRenderersInForestDetected(IClientRenderableCoroutinable entity, EntityMaterialCreator materialCreator, Color colorMin, Color colorMax,
    float duration, float flickeringDuration) : EntityRecolorerRenderersAnimated(entity, materialCreator, duration)
{
    /// <summary>
    /// The weight falls from 1 to 0, so a cycle opens at colorMax, fades to colorMin and rests
    /// there. MainColor plays no part.
    /// </summary>
    protected override void Apply(Material material, float delta) =>
        material.Color = Color.LerpUnclamped(colorMin, colorMax, FlickeringWeight(delta, flickeringDuration));
}
