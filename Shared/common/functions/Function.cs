using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.functions;

/// <summary>A condition on an account, as quests and daily contracts hold them.</summary>
public interface Function
{
    string Type { get; }

    bool function(Account account);

    /// <summary>Whether the condition can be checked while the account loads.</summary>
    bool availableOnLoad();

    /// <summary>Whether the condition can be checked in a battle.</summary>
    bool availableOnBattle();
}
