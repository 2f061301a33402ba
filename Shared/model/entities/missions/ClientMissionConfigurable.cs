namespace com.stonecrow.vyr.entities;

/// <summary>What a battle without a server needs of a configuration.</summary>
public interface ClientMissionConfigurable
{
    List<BoostType> Boosts { get; }

    List<Person> Persons { get; }
}
