namespace com.stonecrow.vyr.functions;

/// <summary>A condition on an account, as quests and daily tasks declare them.</summary>
public interface Function
{
    bool function(entities.Account account);

    string Type { get; }

    bool availableOnLoad();

    bool availableOnBattle();
}

public abstract class SingleIntegerFunction : Function
{
    public abstract bool function(entities.Account account);

    public abstract string Type { get; }

    public virtual bool availableOnLoad() => true;

    public virtual bool availableOnBattle() => true;

    public virtual int Value { get; set; }
}

public abstract class SingleEntityIntegerFunction : SingleIntegerFunction
{
    public virtual int EntityType { get; set; }

    public virtual int EntityId { get; set; }
}

public abstract class SingleLongInParameterFunction : Function
{
    public abstract bool function(entities.Account account);

    public abstract string Type { get; }

    public abstract bool availableOnLoad();

    public abstract bool availableOnBattle();

    public virtual long Value { get; set; }
}

public class NoSuchFunction : StoneCrowException
{
}
