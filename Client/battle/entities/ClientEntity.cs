using System.Diagnostics.CodeAnalysis;

namespace com.stonecrow.vyr.scenes.battle.entities;

/// <summary>What the view shows of one object of the battle. It sits on the root of a model, which may serve many lives.</summary>
public class ClientEntity : StagehandUsageCheckable, IClientEntity, IReusable, ISoloCoroutinable
{
    /// <summary>The id between two lives.</summary>
    public const int NullId = -1;

    private ClientEntityReference? m_entityReference;

    public int Id { get; set; } = NullId;
    public bool IsLivingEntity => Id != NullId;
    public SceneObject GameObjectCache => SceneObject;
    public Transform TransformCache => Transform;

    /// <summary>Holds for this life only.</summary>
    public ClientEntityReference EntityReference => m_entityReference ??= IsLivingEntity
        ? new ClientEntityReference(this)
        : throw new ObjectDisposedException(null, $"An attempt to create a reference to erased object (entityClass={GetType().Name})");

    public virtual void Create() => EndLife();

    public virtual void Destroy() => EndLife();

    public override string ToString() => $"{GetType().Name}: {{name: {Name}, id: {Id}}}";

    private void EndLife()
    {
        Id = NullId;
        m_entityReference = null;
    }
}

/// <summary>An entity for as long as it keeps the id that it had when the reference was made.</summary>
public class ClientEntityReference(IClientEntity entity)
{
    public int RefId { get; } = entity.Id;

    public IClientEntity Entity => CheckReference()
        ? entity
        : throw new ObjectDisposedException(null, $"Reference to entity that is already erased (refId={RefId}, entityClass={entity.GetType().Name})");

    /// <summary>Entities that no pool takes back end with their object.</summary>
    public bool CheckReference() => entity.Id == RefId && !EngineObject.IsMissing(entity);

    public bool TryGetEntity([NotNullWhen(true)] out IClientEntity? found) => TryGetEntity<IClientEntity>(out found);

    public bool TryGetEntity<T>([NotNullWhen(true)] out T? found) where T : class, IClientEntity
    {
        found = CheckReference() ? (T)entity : null;
        return found is not null;
    }

    public override string ToString() => $"refId={RefId}, entity={{{(CheckReference() ? entity : "null")}}}";
}

/// <summary>A bare point of the ground as a target.</summary>
public class ClientEmptyTarget(Vector3 targetPosition) : IClientVictimable
{
    public AbstractEntityHunterList Hunters => EntityHunterEmptyList.Instance;
    public bool IsDead => false;
    public bool IsTargetValid => true;
    public Vector3 TargetPosition => targetPosition;
    public IEntityInfo? EntityInfo => null;
}

/// <summary>For animations that need an owner and have none: always seen, with nothing to draw.</summary>
public class ClientDummyRenderable : IClientRenderable
{
    public bool IsRendererVisible => true;
    public Renderer[] Renderers => [];
}
