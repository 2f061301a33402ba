using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.functions;

/// <summary>A condition with one number about one record.</summary>
public abstract class SingleEntityIntegerFunction : SingleIntegerFunction
{
    public int EntityType { get; set; }

    public int EntityId { get; set; }
}

/// <summary>A condition with one large number.</summary>
public abstract class SingleLongInParameterFunction : Function
{
    public abstract string Type { get; }

    public long Value { get; set; }

    public abstract bool function(Account account);

    public abstract bool availableOnLoad();

    public abstract bool availableOnBattle();
}

/// <summary>There is no condition of the asked kind.</summary>
public class NoSuchFunction : StoneCrowException
{
}
