/*
 * Computes, mostly in whole numbers, a roll as a chain of segments of even acceleration, each
 * starting where the one before it ends. calcRoute plans the ending first, gives the remaining
 * time and length to a main phase, and moves the ending behind it; getCrateRoutePos then reads the
 * position for a time from the finished route. findAppropriateItem estimates with the same limits,
 * calcLengthMin and calcLengthMax, which item a roll can reach. No state is kept, so everything
 * passes through arguments and results.
 */
using com.stonecrow.vyr.entities;
using static com.stonecrow.vyr.entities.battle.IntMath;

namespace com.stonecrow.common;

/// <summary>
/// Plans how the strip of prizes rolls past its marker and comes to rest on the awarded one. Times are
/// milliseconds, speeds length units a second, accelerations negative while the strip slows down.
/// </summary>
public static class CrateRotateCalc
{
    public const sbyte PRIZE_COMPLIANCE_NOT_FIT = 0;
    public const sbyte PRIZE_COMPLIANCE_ACCEPTABLE = 1;
    public const sbyte PRIZE_COMPLIANCE_EQUAL = 2;

    public const sbyte PRIZE_CATEGORY_BOOST = 0;
    public const sbyte PRIZE_CATEGORY_CREDITS = 1;
    public const sbyte PRIZE_CATEGORY_PREMIUM = 2;
    public const sbyte PRIZE_CATEGORY_TOKENS = 3;
    public const sbyte PRIZE_CATEGORY_GOLD = 4;
    public const sbyte PRIZE_CATEGORY_SKILL_POINTS = 5;

    /// <summary>
    /// The way is the mean speed times the time; 2000 joins the 2 of the mean with the 1000
    /// milliseconds of a second. From 1000 to 500 in 2000 ms it is 2000 * 1500 / 2000 = 1500. The
    /// product has to fit in 32 bits.
    /// </summary>
    public static CrateRouteSegment calcSegmentOnVelocity(int velStart, int timeStart, int posStart, int velFinish, int time) => new()
    {
        TimeStart = timeStart,
        TimeFinish = timeStart + time,
        PosStart = posStart,
        PosFinish = posStart + time * (velStart + velFinish) / 2000,
        VelocityStart = velStart,
        VelocityFinish = velFinish,
    };

    public static CrateRouteSegment calcSegmentOnAcc(int velStart, int timeStart, int posStart, int acc, int time) =>
        calcSegmentOnVelocity(velStart, timeStart, posStart, velStart + acc * time / 1000, time);

    /// <summary>The end of every roll: slow down, crawl, stop.</summary>
    public static List<CrateRouteSegment> calcEnding(int velFirst, int accFirst, int velPull, int velPullEnd, int timePull, int accLast)
    {
        var first = calcSegmentOnAcc(velFirst, 0, 0, accFirst, Div((velPull + velFirst) * 1000 / 2, -accFirst));
        var pull = calcSegmentOnVelocity(first.VelocityFinish, first.TimeFinish, first.PosFinish, velPullEnd, timePull);
        // Lasts until the speed is used up: 100 at an acceleration of -50 takes 2000 ms. accLast
        // must be negative.
        var last = calcSegmentOnAcc(pull.VelocityFinish, pull.TimeFinish, pull.PosFinish, accLast, Div(pull.VelocityFinish * 1000, -accLast));
        return [first, pull, last];
    }

    /// <summary>The longest way of the main phase: slow down as late as possible.</summary>
    public static int calcLengthMax(int velStart, int velBeforePull, int accMax, int time)
    {
        // From 1000 to 200 at -400 the slowing takes 2000 ms. Of 5000 ms, 3000 then pass at full
        // speed, and the way is 3000 + 1200 = 4200.
        var slowing = Div((velStart - velBeforePull) * 1000, -accMax);
        return (time - slowing) * velStart / 1000 + slowing * (velStart + velBeforePull) / 2000;
    }

    /// <summary>The shortest way of the main phase: slow down hard at first.</summary>
    public static int calcLengthMin(int velStart, int velBeforePull, int accMax, int accMin, int time)
    {
        // Solves for the time at accMax after which accMin just reaches velBeforePull at the end,
        // so accMax must be the steeper one. From 1000 to 200 in 5000 ms with -400 and -100 it is
        // 300000 / 300 = 1000 ms; the speed is then 600 and the way 800 + 1600 = 2400.
        var hard = Div((velStart - velBeforePull) * 1000 + time * accMin, accMin - accMax);
        var velMid = velStart + hard * accMax / 1000;
        return (velMid + velStart) * hard / 2000 + (time - hard) * (velMid + velBeforePull) / 2000;
    }

    /// <param name="length">How far the awarded item still is from its place under the marker.</param>
    /// <param name="itemPosRandom">Where on the item the strip rests, 0 to 1.</param>
    /// <param name="initRatio">How strongly the player started the roll, 0 to 1.</param>
    /// <param name="collectionLength">The length of a whole turn.</param>
    /// <param name="velRatio">The speed in relation to the slowest start.</param>
    public static CrateRoute calcRoute(
        int length, int time, int itemLength, float itemPosRandom, float initRatio, int collectionLength, int velStart, float velRatio, int accMax,
        int accMin, int velBeforePull, int velPull, int velPullEnd, int timePullMin, int timePullMax, float timePullRandom, int accFinal)
    {
        // Items rest within their middle 96 per cent, so that it is always plain which one was won.
        var half = itemLength * 96 / 200;
        // For an item of length 100 this runs from 0 to 96 while the random number is below 1;
        // less the half of 48, the strip rests from 48 before the middle to 48 behind it.
        var offset = (int)((itemLength * 96 / 100 + 1) * itemPosRandom);
        var timePull = (int)((timePullMax - timePullMin) * timePullRandom + timePullMin);
        var ending = calcEnding(velBeforePull, accMin, velPull, velPullEnd, timePull, accFinal);
        var endLength = ending[^1].PosFinish;
        // A faster start also brakes harder, in the same proportion.
        var acc = (int)(accMax * velRatio);
        var mainTime = time - ending[^1].TimeFinish;
        var linear = mainTime * (velStart + velBeforePull) / 2000;
        var lengthMax = calcLengthMax(velStart, velBeforePull, acc, mainTime);
        var lengthMin = calcLengthMin(velStart, velBeforePull, acc, accMin, mainTime);

        // What is left for the main phase. Whole turns are added below, which keeps the same item
        // under the marker: with limits 2400 and 4200, a turn of 500 and a way of 300, a weak
        // start stops at 2800, a strong one goes on to 3800.
        var way = length + offset - half - endLength;
        // A strip without length would turn forever.
        while (collectionLength > 0 && (way < lengthMin || (initRatio > 0.5f && way + collectionLength < lengthMax)))
            way += collectionLength;
        if (way > lengthMax)
        {
            // The surplus is covered at full speed, so the roll lasts longer than asked: 300 too
            // far at speed 1000 adds 300 ms.
            var extra = Div((way - lengthMax) * 1000, velStart);
            mainTime += extra;
            time += extra;
        }

        var segments = new List<CrateRouteSegment>(5);
        AddMainPhase(segments, way, linear, mainTime, velStart, velBeforePull, acc);
        var main = segments[^1];
        // Rounding can leave the computed finish a little off the way. This has to come before the
        // loop, which lays the ending on the finish of this segment.
        main.updatePosFinish(way);
        foreach (var segment in ending)
        {
            segment.PosStart += main.PosFinish;
            segment.PosFinish += main.PosFinish;
            segment.TimeStart += main.TimeFinish;
            segment.TimeFinish += main.TimeFinish;
            segments.Add(segment);
        }
        return new CrateRoute { Length = way + endLength, Time = time, Segments = segments };
    }

    public static float getCrateRoutePos(CrateRoute route, int time)
    {
        if (time >= route.Time)
            return route.Length;
        foreach (var segment in route.Segments)
        {
            // Segments without duration are skipped, as the division below needs one. A time on
            // the border of two belongs to the earlier.
            if (time < segment.TimeStart || time > segment.TimeFinish || segment.TimeStart == segment.TimeFinish)
                continue;
            float elapsed = time - segment.TimeStart;
            var x = elapsed / (segment.TimeFinish - segment.TimeStart);
            // Start speed plus present speed, halved, is the mean so far: from 1000 to 500 in 2000
            // ms, after 1000 ms it is 875, which gives a way of 875. DeltaPos is added in
            // proportion to the elapsed time, so it causes no jump.
            return (x * (segment.VelocityFinish - segment.VelocityStart) + segment.VelocityStart + segment.VelocityStart) * elapsed * 0.5f / 1000
                + segment.PosStart + x * segment.DeltaPos;
        }
        return route.Length;
    }

    /// <summary>
    /// The first positive amount decides, so an item that gives both credits and tokens counts as
    /// credits. GiveItem matters only when there is none, and a missing one ends as a boost.
    /// </summary>
    public static sbyte getPrizeCategory(LotteryItem item)
    {
        if (item.GiveG > 0)
            return PRIZE_CATEGORY_GOLD;
        if (item.GiveC > 0)
            return PRIZE_CATEGORY_CREDITS;
        if (item.GiveT > 0)
            return PRIZE_CATEGORY_TOKENS;
        return item.GiveItem switch
        {
            CustomItem { Id: 1 } => PRIZE_CATEGORY_SKILL_POINTS,
            Goods { Id: >= 500 and <= 505 } => PRIZE_CATEGORY_PREMIUM,
            _ => PRIZE_CATEGORY_BOOST,
        };
    }

    public static sbyte validateItemsPrize(LotteryItem itemSelected, LotteryItem itemCurr) =>
        getPrizeCategory(itemSelected) == getPrizeCategory(itemCurr) ? PRIZE_COMPLIANCE_EQUAL : PRIZE_COMPLIANCE_NOT_FIT;

    /// <summary>The selected prize if the strip can come to rest on it, else one of the same kind, or null.</summary>
    public static LotteryItem findAppropriateItem(
        LotteryItem itemSelected, LotteryItem itemStart, IList<LotteryItem> items, int itemWidth, float initRatio, int time, int timeStraight, int velStart,
        float velRatio, int accMax, int accMin, int velBeforePull, int velPull, int velPullEnd, int timePullMin, int timePullMax, int accFinal)
    {
        if (items.Count == 0 || itemWidth <= 0)
            return null;
        var acc = (int)(accMax * velRatio);
        // The mean stands for the pull time, which calcRoute draws between the same two bounds.
        var timePull = (timePullMin + timePullMax) / 2;
        var timeFirst = Div((velPull - velBeforePull) * 1000, accMin);
        var timeStop = Div(velPullEnd * -1000, accFinal);
        var mainTime = time - timeStraight - timePull - timeFirst - timeStop;
        // The way outside the main phase: the straight part at full speed, then first slowing,
        // pull and stop at their mean speeds.
        var around = velStart * timeStraight / 1000 + timeFirst * (velPull + velBeforePull) / 2000
            + timePull * (velPullEnd + velPull) / 2000 + timeStop * velPullEnd / 2000;
        var lengthMax = around + calcLengthMax(velStart, velBeforePull, acc, mainTime);
        var lengthMin = around + calcLengthMin(velStart, velBeforePull, acc, accMin, mainTime);

        var half = itemWidth / 2;
        // Counted forward in items: from order 8 to order 2 among 10 items it is -6 + 10 = 4.
        var distance = itemSelected.Order - itemStart.Order;
        if (distance < 0)
            distance += items.Count;
        // Tries the item one turn further each time; its whole width must lie between the limits.
        // With width 100, 10 items and limits 2400 and 4200, distance 24 fails with its near edge
        // at 2350, and 34 fits.
        for (; distance * itemWidth + half <= lengthMax; distance += items.Count)
            if (distance * itemWidth - half >= lengthMin)
                return itemSelected;

        var start = items.IndexOf(itemStart);
        var low = start + Div(lengthMin + half, itemWidth);
        var high = start + Div(lengthMax - half, itemWidth);
        // At most one turn, so that no item is tried twice.
        var reachable = Math.Min(high - low + 1, items.Count);
        for (var i = 0; i < items.Count; i++)
        {
            var index = low + i;
            // A strong start prefers the farthest item. With low 38, high 42 and 10 items it tries
            // 42 down to 38, then 43 to 47; a weak start takes 38 to 47 in order.
            if (initRatio > 0.5f)
                index = i < reachable ? high - i : high + 1 - reachable + i;
            var item = items[index % items.Count];
            if (item.Category == itemSelected.Category && validateItemsPrize(itemSelected, item) == PRIZE_COMPLIANCE_EQUAL)
                return item;
        }
        return null;
    }

    private static void AddMainPhase(List<CrateRouteSegment> segments, int way, int linear, int time, int velStart, int velBeforePull, int acc)
    {
        if (way == linear)
        {
            segments.Add(calcSegmentOnVelocity(velStart, 0, 0, velBeforePull, time));
            return;
        }
        // Too far for an even slow-down: keep the speed at first. Too near: brake hard at first.
        var firstAcc = way > linear ? 0 : acc;
        var missing = way * 2000 - time * (velStart + velBeforePull);
        // The time of the first part that makes both parts add up to the way. From 1000 to 200 in
        // 5000 ms, a way of 3400 gives 800000 / 800 = 1000 ms at full speed, and 2400 gives
        // -1200000 / -1200 = 1000 ms of braking at -400.
        var firstTime = Div(missing, velStart - velBeforePull + time * firstAcc / 1000);
        var first = calcSegmentOnAcc(velStart, 0, 0, firstAcc, firstTime);
        segments.Add(first);
        // Takes all the remaining time and ends at velBeforePull, the speed with which the ending
        // begins.
        segments.Add(calcSegmentOnVelocity(first.VelocityFinish, firstTime, first.PosFinish, velBeforePull, time - firstTime));
    }
}
