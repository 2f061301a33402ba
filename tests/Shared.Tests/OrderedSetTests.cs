/*
 * Checks that a removed item, when added again, goes to the end of OrderedSet.
 */
using com.stonecrow.common;

namespace Shared.Tests;

public class OrderedSetTests
{
    [Fact]
    public void KeepsTheOrderOfInsertionAfterRemovals()
    {
        OrderedSet<int> set = [3, 1, 2];
        set.Remove(1);
        set.Add(5);
        set.Add(1);

        Assert.Equal([3, 2, 5, 1], set);
    }
}
