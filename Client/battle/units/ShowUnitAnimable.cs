namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>Takes the place of the unit on a model that is shown outside a battle, so that its clips and weapons work.</summary>
public abstract class AbstractUnitStandIn : SceneComponent, IClientUnitAnimable
{
    public int Id => 0;
    public SceneObject GameObjectCache => SceneObject;
    public Transform TransformCache => Transform;
    public ClientEntityReference EntityReference => throw new NotSupportedException();
    public IEntityInfo? EntityInfo => null;
    public UnitAnimation Animation { get; private set; } = null!;
    public AbstractClientWeapon?[] Weapons { get; protected set; } = [];
    public Renderer[] Renderers => EmberUtils.EmptyRenderers;
    public Vector3 Orientation => Axis.Up;
    public float Angle { get; set; }
    public bool IsLive { get; set; } = true;
    public bool IsMoving { get; set; }
    public bool IsInSpecialMode { get; set; }
    public bool IsInUserSpecialMode => IsInSpecialMode;
    public bool IsOutlanderMode => false;
    public bool WeaponEnabled => IsLive;
    public bool IsVisible => true;
    public bool IsCameraVisible => true;
    public bool IsFogVisible => true;
    public bool IsVisibleForUser => true;
    public bool IsRendererVisible => true;

    public void HunterTargeting(IClientVictimable? target)
    {
    }

    protected override void OnCreated()
    {
        var animations = GetComponents<UnitAnimation>();
        if (animations.Length != 1)
        {
            SCDebug.Error($"Unit prefab with: animations.Length != 1 (count animation components = {animations.Length})");
            return;
        }
        Animation = animations[0];
        Animation.Initiate(this);
    }
}

/// <summary>Lets a model on display show what it can do.</summary>
public class ShowUnitAnimable : AbstractUnitStandIn
{
    /// <summary>The clip that its row of the information table names; without one, the most telling that the model has.</summary>
    public void PlayAnimation(DataShowMeta row)
    {
        if (Animation == null)
            return;
        var stir = Array.Find([Animation.ClipIdle2, Animation.ClipIdle3, Animation.ClipIdle4], clip => clip != null);
        if (!string.IsNullOrEmpty(row.animation))
            Animation.Animation.Play(row.animation);
        else if (Animation.ClipSpecialTo != null)
            Animation.PlaySpecialTo();
        else if (stir != null)
            Animation.StartQueueFadeAnimations(stir, Animation.ClipIdle1);
        else
            Animation.PlayBirth();
    }
}
