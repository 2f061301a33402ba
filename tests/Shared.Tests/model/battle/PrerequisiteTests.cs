/*
 * Checks three rules of the building and boost types: how a level's text of needs is parsed, how a
 * side's skill shortens construction, and which targets a boost filter admits. The types are
 * filled by hand and asked directly, so no map is involved.
 */
using com.stonecrow.common;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.entities.battle;

namespace Shared.Tests.model.battle;

public class PrerequisiteTests
{
    /// <summary>
    /// Short ids are completed from the level's own id, 2000301, so 5 becomes 2000005. An entry
    /// without a count is not closed by its semicolon: 12 and 5 run together into 125.
    /// </summary>
    [Theory]
    [InlineData("5*2;7*1", "2000005*2 2000007*1")]
    [InlineData("5*2", "2000005*2")]
    [InlineData("12;5*2;", "2000125*2")]
    [InlineData("", "")]
    [InlineData(null, "")]
    public void ALevelNamesWhatItNeeds(string? text, string needs)
    {
        var level = new BuildingLevelType { Id = 2000301, Contrib = text };

        level.initContribs();

        Assert.Equal(needs, string.Join(' ', level.ParsedContribs.Select(need => need.Id + "*" + need.Count)));
    }

    /// <summary>
    /// From version 130 on a skill of 10 takes a tenth off: 305 becomes 274.5, expected as 275, in
    /// both fields.
    /// </summary>
    [Theory]
    [InlineData(129, 305)]
    [InlineData(130, 275)]
    public void TheSkillOfASideShortensConstruction(int version, int ticks)
    {
        var level = new BuildingLevelType { TimeConstr = 305 };

        level.tuning(new Battle { Version = version }, new BattleSide { SkillConstr = 10 });

        Assert.Equal((ticks, ticks), (level.TimeConstr, level.TimeConstrInit));
    }

    /// <summary>
    /// Keys are categories and values their types, with null for the whole category. A negative key
    /// admits the category except the listed types, so null there leaves none of it.
    /// </summary>
    public static TheoryData<string, OrderedDictionary<sbyte, OrderedSet<sbyte>>?, bool[]> Filters => new()
    {
        { "none", null, [false, false, false] },
        { "a category", new() { [2] = null! }, [true, true, false] },
        { "a type of it", new() { [2] = [20] }, [true, false, false] },
        { "the others of it", new() { [-2] = [20] }, [false, true, false] },
        { "none of it", new() { [-2] = null!, [10] = null! }, [false, false, true] },
        { "a type and all other categories", new() { [2] = [20], [10] = null! }, [true, false, true] },
    };

    /// <summary>Asked for type 20 and 21 of category 2, and for type 20 of category 1.</summary>
    [Theory]
    [MemberData(nameof(Filters))]
    public void ABoostReachesWhatItsFilterAdmits(string name, OrderedDictionary<sbyte, OrderedSet<sbyte>>? filter, bool[] reached)
    {
        var type = new BoostType { Targets = filter };

        Assert.Equal((name, string.Join(' ', reached)),
            (name, string.Join(' ', type.containsTarget(2, 20), type.containsTarget(2, 21), type.containsTarget(1, 20))));
    }
}
