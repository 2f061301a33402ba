/*
 * Computes the offset that leads a walking unit around a friend or pushes it aside, and keeps it
 * in un.Slip, in hundredths of a cell. Before a step goes on, checkSlip picks the closest friend
 * and starts a rounding, a straight return to the end of the step, or nothing; advanceSlip then
 * moves the unit along that bend and lets checkSlipStrafe handle overlaps. A bend and a push
 * exclude each other: checkSlip plans nothing while StrafeLen is 1 or more, and checkSlipStrafe
 * does nothing while StepCount is. XTo and YTo have to hold the end of the step beforehand.
 */
namespace com.stonecrow.vyr.entities.battle;

/// <remarks>
/// Units on foot don't stop for a friend beside their way. Their steps stay as they are, and an offset on top of
/// them bends the way around the friend, or pushes the unit aside when the two overlap.
/// </remarks>
public static partial class UnitAct
{
    /// <summary>Begins, keeps or ends the bend of a step. Returns the closest friend, if any.</summary>
    public static Unit checkSlip(Battle battle, Unit un)
    {
        SlipInfo slip = un.Slip;
        Unit closest = findClosestUnit(battle, un);
        // A plan stays in force while the unit is being pushed aside, or while it rounds a friend
        // that hasn't moved.
        if (slip.StrafeLen >= 1 || (closest != null && isRoundingStill(un, closest)))
        {
            return closest;
        }

        // A bend that has run out, or one around a friend, needs a new start from the present
        // place. A straight return that is still running keeps its old start, because StepCur
        // counts from there.
        bool restarted = slip.StepCur >= slip.StepCount || slip.ClosestRadius != 0;
        if (restarted)
        {
            initSlipCoordinate(battle, un);
        }

        if (closest != null && isUnClosestToSlip(battle, un, closest))
        {
            startRounding(battle, un, closest);
        }
        else if (slip.SlipDx == 0 && slip.SlipDy == 0)
        {
            slip.StepCount = 0;
        }
        else if (restarted)
        {
            slip.StepCur = 0;
            // Only the steps left are used, so the bend ends together with the regular step. A
            // ClosestRadius of 0 marks it as a straight return for calcSlipPoint.
            slip.StepCount = un.StepCount - un.StepCur;
            slip.ClosestRadius = 0;
            slip.Orient1 = CheckAndCalc.calcOrient(battle.MiscData, slip.XTo - slip.XFrom, slip.YTo - slip.YFrom);
        }

        return closest;
    }

    public static void initSlipCoordinate(Battle battle, Unit un)
    {
        un.Slip.XFrom = un.X * 100 + un.Dx + un.Slip.SlipDx;
        un.Slip.YFrom = un.Y * 100 + un.Dy + un.Slip.SlipDy;
    }

    /// <summary>Whether the friend stands in the way and can be walked around.</summary>
    public static bool isUnClosestToSlip(Battle battle, Unit un, Unit unClosest)
    {
        SlipInfo slip = un.Slip;
        int x = un.X * 100 + un.Dx + slip.SlipDx;
        int y = un.Y * 100 + un.Dy + slip.SlipDy;
        int dx = unClosest.XVisual - x;
        int dy = unClosest.YVisual - y;
        int radius = slipRadius(un, unClosest);
        int distance = CheckAndCalc.calcDistance(battle, dx, dy);
        // Inside the circle there is no tangent to walk along, and with the end of the step inside
        // it there is none to leave by. A friend at least as far off as that end isn't in the way
        // yet.
        if (distance <= radius
            || CheckAndCalc.calcDistance(battle, slip.XTo - unClosest.XVisual, slip.YTo - unClosest.YVisual) <= radius
            || distance >= CheckAndCalc.calcDistance(battle, slip.XTo - x, slip.YTo - y))
        {
            return false;
        }

        // The friend blocks a cone, cone degrees to either side of its direction: seen at 90 with
        // a cone of 30, it is in the way of headings between 60 and 120.
        int cone = CheckAndCalc.calcDTangent(battle, x, y, unClosest.XVisual, unClosest.YVisual, radius);
        int middle = CheckAndCalc.calcOrient(battle.MiscData, dx, dy);
        int travel = CheckAndCalc.calcOrient(battle.MiscData, slip.XTo - x, slip.YTo - y);
        return CheckAndCalc.isOrientBetween(travel, (middle + cone) % 360, (middle - cone + 360) % 360);
    }

    /// <summary>Pushes a unit aside that overlaps a friend, and lets it back when there is room.</summary>
    public static void checkSlipStrafe(Battle battle, Unit un, Unit unClosest)
    {
        SlipInfo slip = un.Slip;
        if (slip.StepCount >= 1)
        {
            return;
        }

        if (unClosest != null)
        {
            strafeFrom(battle, un, unClosest);
        }
        else if (slip.StrafeLen > 0)
        {
            slip.StrafeLen = Math.Max(slip.StrafeLen - slip.StrafeStep, 0);
        }

        // Written again from the settled length and angle, because the trials in strafeFrom and
        // slipStrafeOrt leave their last attempt in StrafeDx and StrafeDy.
        strafe(battle, slip, slip.StrafeLen, slip.StrafeAngle);
    }

    /// <summary>Turns the push towards one of the perpendiculars to the heading, as far as that frees the unit.</summary>
    public static void slipStrafeOrt(Battle battle, Unit un, Unit unClosest, int radius, int ort1, int ort2)
    {
        SlipInfo slip = un.Slip;
        if (slip.StrafeAngle == ort1 || slip.StrafeAngle == ort2)
        {
            return;
        }

        int to1 = CheckAndCalc.calcDOrientAbs(slip.StrafeAngle, ort1);
        int to2 = CheckAndCalc.calcDOrientAbs(slip.StrafeAngle, ort2);
        int turn = CheckAndCalc.calcDOrient(slip.StrafeAngle, to1 < to2 ? ort1 : ort2);
        int part = 90;
        if (slip.StrafeLen >= 2)
        {
            // The longer the push, the smaller the turn tried at once: with StrafeStep 5 and
            // StrafeLen 11, part is 90 / (10 / 5 + 1) = 30 degrees.
            part = IntMath.Div(90, IntMath.Div(slip.StrafeLen - 1, slip.StrafeStep) + 1);
        }

        turn = IntMath.Div(turn, IntMath.Div(Math.Min(to1, to2) - 1, part) + 1);
        // When both perpendiculars are equally near, the other direction gets a try as well.
        if (!tryStrafeAngle(battle, un, unClosest, radius, turn) && to1 == to2)
        {
            tryStrafeAngle(battle, un, unClosest, radius, -turn);
        }
    }

    /// <summary>
    /// The place and radius noted by startRounding have to match still; once the friend moves or
    /// changes size, the tangents no longer fit.
    /// </summary>
    private static bool isRoundingStill(Unit un, Unit closest)
    {
        SlipInfo slip = un.Slip;
        return slip.StepCur < slip.StepCount && slip.ClosestX == closest.XVisual && slip.ClosestY == closest.YVisual
            && slip.ClosestRadius == slipRadius(un, closest);
    }

    /// <summary>The bend: straight to the circle around the friend, along it, and straight on to the end of the step.</summary>
    private static void startRounding(Battle battle, Unit un, Unit closest)
    {
        sbyte[][] misc = battle.MiscData;
        SlipInfo slip = un.Slip;
        initSlipCoordinate(battle, un);
        slip.StepCur = 0;
        slip.StepCount = un.StepCount - un.StepCur;
        slip.ClosestRadius = slipRadius(un, closest);
        slip.ClosestX = closest.XVisual;
        slip.ClosestY = closest.YVisual;

        int radius = slip.ClosestRadius;
        int travel = CheckAndCalc.calcOrient(misc, slip.XTo - slip.XFrom, slip.YTo - slip.YFrom);
        int towards = CheckAndCalc.calcOrient(misc, slip.ClosestX - slip.XFrom, slip.ClosestY - slip.YFrom);
        int cone1 = CheckAndCalc.calcDTangent(battle, slip.XFrom, slip.YFrom, slip.ClosestX, slip.ClosestY, radius);
        // Picks the side on which the unit is already heading past the friend; 1 adds the cone to
        // the direction, -1 subtracts it.
        int way = CheckAndCalc.isOrientBetween(travel, towards, (towards + cone1) % 360) ? 1 : -1;
        slip.Orient1 = (towards + way * cone1 + 360) % 360;
        // The angle of the touching point as seen from the friend, square to the way there. With
        // towards 90, cone1 30 and way 1, Orient1 is 120 and this is 210.
        slip.AngleTangent1 = (towards - way * (90 - cone1) + 180) % 360;
        Offset tangent1 = CheckAndCalc.calcVector(misc, radius, slip.AngleTangent1);
        slip.XTangent1 = slip.ClosestX + tangent1.X;
        slip.YTangent1 = slip.ClosestY + tangent1.Y;

        int cone2 = CheckAndCalc.calcDTangent(battle, slip.XTo, slip.YTo, slip.ClosestX, slip.ClosestY, radius);
        int away = CheckAndCalc.calcOrient(misc, slip.XTo - slip.ClosestX, slip.YTo - slip.ClosestY);
        // The same for leaving, seen from the end of the step: with away 90, cone2 30 and way 1,
        // the unit leaves the circle at 150 with heading 60.
        slip.AngleTangent2 = (way * (90 - cone2) + away + 360) % 360;
        Offset tangent2 = CheckAndCalc.calcVector(misc, radius, slip.AngleTangent2);
        slip.XTangent2 = slip.ClosestX + tangent2.X;
        slip.YTangent2 = slip.ClosestY + tangent2.Y;
        slip.Orient2 = (away - way * cone2 + 360) % 360;
        divideSteps(battle, slip);
    }

    /// <summary>When the unit comes to the circle and when it leaves it, at an even pace.</summary>
    private static void divideSteps(Battle battle, SlipInfo slip)
    {
        int toCircle = CheckAndCalc.calcDistance(battle, slip.XTangent1 - slip.XFrom, slip.YTangent1 - slip.YFrom);
        int swept = CheckAndCalc.calcDOrientAbs(slip.AngleTangent1, slip.AngleTangent2);
        // An arc of swept degrees has the length radius * swept * 2 * 3.14 / 360, here in whole
        // numbers: radius 50 and 90 degrees give 78.
        int pastCircle = toCircle + slip.ClosestRadius * swept * 628 / 36000;
        int whole = pastCircle + CheckAndCalc.calcDistance(battle, slip.XTangent2 - slip.XTo, slip.YTangent2 - slip.YTo);
        // Both marks are in hundredths of a step. With 100 to the circle, 50 along it, 50 after it
        // and 10 steps, they are 500 and 750.
        slip.StepTangent1 = IntMath.Div(toCircle * slip.StepCount * 100, whole);
        slip.StepTangent2 = IntMath.Div(pastCircle * slip.StepCount * 100, whole);
    }

    /// <summary>Moves the unit on along its bend. Returns whether that turned it.</summary>
    private static bool advanceSlip(Battle battle, Unit un, Unit closest)
    {
        SlipInfo slip = un.Slip;
        int slipDo = slip.SlipDo;
        if (slip.StepCur < slip.StepCount)
        {
            slip.StepCur++;
        }

        // Also taken when no bend is planned, since both counts are then 0.
        if (slip.StepCur >= slip.StepCount)
        {
            slip.clearOnlyRegular();
        }
        else
        {
            Offset point = calcSlipPoint(battle, slip, out int orient);
            // Only the difference from the regular place is kept, so the step itself goes on
            // unchanged underneath.
            slip.SlipDx = point.X - un.X * 100 - un.Dx;
            slip.SlipDy = point.Y - un.Y * 100 - un.Dy;
            slip.SlipDo = orient - un.Orient;
        }

        if (battle.Version >= RulesSince.StrafingSlips)
        {
            checkSlipStrafe(battle, un, closest);
        }

        return slip.SlipDo != slipDo;
    }

    private static Offset calcSlipPoint(Battle battle, SlipInfo slip, out int orient)
    {
        var from = new Offset(slip.XFrom, slip.YFrom);
        var to = new Offset(slip.XTo, slip.YTo);
        orient = slip.Orient1;
        if (slip.ClosestRadius == 0)
        {
            return between(from, to, slip.StepCur, slip.StepCount);
        }

        // Brought to the same hundredths as StepTangent1 and StepTangent2.
        int pos = slip.StepCur * 100;
        if (pos <= slip.StepTangent1)
        {
            return between(from, new Offset(slip.XTangent1, slip.YTangent1), pos, slip.StepTangent1);
        }

        if (pos >= slip.StepTangent2)
        {
            orient = slip.Orient2;
            return between(
                new Offset(slip.XTangent2, slip.YTangent2), to, pos - slip.StepTangent2,
                slip.StepCount * 100 - slip.StepTangent2);
        }

        // The sweep is signed, and the two returns above make sure that its divisor is positive.
        // From 210 to 150 the arc is -60; with marks 500 and 750, step 6 has swept -24, so a
        // heading of 120 has become 96.
        int arc = CheckAndCalc.calcDOrientAbs(slip.AngleTangent1, slip.AngleTangent2)
            * CheckAndCalc.calcOrientInc(slip.AngleTangent1, slip.AngleTangent2);
        int swept = IntMath.Div((pos - slip.StepTangent1) * arc, slip.StepTangent2 - slip.StepTangent1);
        orient = (slip.Orient1 + swept + 360) % 360;
        Offset onCircle = CheckAndCalc.calcVector(battle.MiscData, slip.ClosestRadius, (slip.AngleTangent1 + swept + 360) % 360);
        return new Offset(slip.ClosestX + onCircle.X, slip.ClosestY + onCircle.Y);
    }

    /// <summary>
    /// Multiplies before dividing, since part / whole alone would lose the fraction in whole
    /// numbers.
    /// </summary>
    private static Offset between(Offset from, Offset to, int part, int whole) => new(
        from.X + IntMath.Div((to.X - from.X) * part, whole),
        from.Y + IntMath.Div((to.Y - from.Y) * part, whole));

    private static void strafeFrom(Battle battle, Unit un, Unit closest)
    {
        SlipInfo slip = un.Slip;
        int radius = slipRadius(un, closest);
        int ort1 = (un.Orient + 90) % 360;
        int ort2 = (un.Orient + 270) % 360;
        if (logicDistance(battle, un, closest) <= radius)
        {
            if (slip.StrafeLen < slip.StrafeMax)
            {
                if (slip.StrafeLen == 0)
                {
                    int towards = CheckAndCalc.calcOrient(
                        battle.MiscData, closest.XLogic - un.XLogic, closest.YLogic - un.YLogic);
                    // The push goes to the side away from the friend: with heading 0 and the
                    // friend at 300, 270 is nearer to it, so the angle becomes 90. A tie goes to
                    // ort2.
                    bool is2Nearer = CheckAndCalc.calcDOrientAbs(towards, ort2) < CheckAndCalc.calcDOrientAbs(towards, ort1);
                    slip.StrafeAngle = is2Nearer ? ort1 : ort2;
                }

                slip.StrafeLen += slip.StrafeStep;
            }

            slipStrafeOrt(battle, un, closest, radius, ort1, ort2);
        }
        else if (slip.StrafeLen > 0)
        {
            // Tries a shorter push first. If that brings the two too close, the length stays and
            // only the angle is turned; otherwise the shorter length is kept.
            int shorter = Math.Max(slip.StrafeLen - slip.StrafeStep, 0);
            strafe(battle, slip, shorter, slip.StrafeAngle);
            if (logicDistance(battle, un, closest) < radius)
            {
                slipStrafeOrt(battle, un, closest, radius, ort1, ort2);
            }
            else
            {
                slip.StrafeLen = shorter;
            }
        }
    }

    /// <summary>
    /// Applies the turned push and measures again, which relies on XLogic and YLogic following the
    /// offset in un.Slip. Only an angle that leaves at least radius between the two is stored in
    /// StrafeAngle.
    /// </summary>
    private static bool tryStrafeAngle(Battle battle, Unit un, Unit closest, int radius, int turn)
    {
        int angle = (un.Slip.StrafeAngle + turn + 360) % 360;
        strafe(battle, un.Slip, un.Slip.StrafeLen, angle);
        if (logicDistance(battle, un, closest) < radius)
        {
            return false;
        }

        un.Slip.StrafeAngle = angle;
        return true;
    }

    private static void strafe(Battle battle, SlipInfo slip, int length, int angle)
    {
        // A length below 1 clears the offset.
        Offset push = length < 1 ? default : CheckAndCalc.calcVector(battle.MiscData, length, angle);
        slip.StrafeDx = push.X;
        slip.StrafeDy = push.Y;
    }

    private static int logicDistance(Battle battle, Unit un, Unit other) =>
        CheckAndCalc.calcDistance(battle, other.XLogic - un.XLogic, other.YLogic - un.YLogic);

    /// <summary>The friend counts with its size in the state of the walker.</summary>
    private static int slipRadius(Unit un, Unit closest)
    {
        List<UnitStateType> states = closest.UnType.States;
        // A friend with fewer states than the walker's State number is measured in its last one.
        return un.stateType().Size + states[Math.Min(un.State, states.Count - 1)].Size;
    }
}
