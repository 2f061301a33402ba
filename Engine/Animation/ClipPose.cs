/*
 * Blends what a player's enabled clips give at this moment and writes the result to transforms,
 * areas, widgets and renderers. Write gathers weighted sums per channel, folds them into the shown
 * value whenever the layer number changes and once more at the end, then settles each channel and
 * writes those that moved. The values persist between calls: they remember what was there before
 * clips came in and how far a transform is from its authored pose, so that ended clips can be
 * eased back. States must arrive sorted by layer, as each change of the number closes one.
 */
namespace Engine;

/// <summary>Mixes what the playing clips of one player say and writes it to its objects.</summary>
internal sealed class ClipPose
{
    readonly ClipSet set;
    readonly Transform?[] places;
    readonly UIArea?[] areas;
    readonly MixedValue[] values;
    /// <summary>
    /// Filled for a node when first needed and then kept, so the search below it runs once.
    /// </summary>
    Renderer[]?[]? renderers;

    public ClipPose(ClipSet set, Transform root)
    {
        this.set = set;
        places = Array.ConvertAll(set.Nodes, node => node.Find(root));
        areas = Array.ConvertAll(places, place => place != null ? place.GetComponent<UIArea>() : null);
        values = new MixedValue[set.Channels.Length];
    }

    /// <summary>
    /// The states come in order of their layers. What clips that ended left behind goes back to the authored pose by
    /// <paramref name="returning"/>, from 0 to 1.
    /// </summary>
    public void Write(List<ClipState> states, float returning)
    {
        int layer = 0;
        foreach (ClipState state in states)
        {
            if (!state.Enabled)
                continue;
            // The layer below must be folded in before its sums are used again. If the first state
            // is on layer 2, this folds empty sums, which changes nothing.
            if (state.Layer != layer)
                CloseLayer();
            layer = state.Layer;
            Add(state);
        }
        CloseLayer();
        WriteValues(returning);
    }

    /// <summary>Puts all transforms back to the authored pose.</summary>
    public void Restore() => WriteValues(1);

    void Add(ClipState state)
    {
        float time = state.PoseTime, weight = state.Weight;
        foreach (PlacedTrack track in set.Tracks[state.Index])
        {
            ref MixedValue value = ref values[track.Channel];
            ClipChannel channel = set.Channels[track.Channel];
            if (!value.IsTouched)
                Begin(ref value, channel);
            // Scales are kept as the difference from 1, so that 0 means no change for transforms
            // throughout: a curve at 1.5 gives 0.5, and Write multiplies the authored scale by 1.5
            // again.
            float wanted = track.Curve.At(time) - (channel.IsScale ? 1 : 0);
            if (state.Blend == ClipBlend.Additive)
                value.Added += wanted * weight;
            else
            {
                value.Sum += wanted * weight;
                value.Weight += weight;
            }
        }
    }

    /// <summary>Clips come in over what is there.</summary>
    void Begin(ref MixedValue value, ClipChannel channel)
    {
        // A value held since the last step keeps its old Start. Taking Shown anew would blend over
        // the last blend, and a clip at half weight would creep towards its full value step by
        // step.
        if (!value.IsHeld)
            value.Start = channel.IsOfTransform ? value.Shown : Read(channel);
        value.IsTouched = value.IsHeld = true;
        value.Shown = value.Start;
    }

    void CloseLayer()
    {
        foreach (ref MixedValue value in values.AsSpan())
        {
            // The sum is divided by the weight to get the layer's average, which then covers what
            // lies below by that weight. Clips wanting 4 and 8 at 0.25 each give a sum of 3 and a
            // weight of 0.5, so an average of 6; over a shown 2 that makes 4.
            if (value.Weight > 0)
                value.Shown = MathEx.Lerp(value.Shown, value.Sum / value.Weight, value.Weight);
            value.IsCovered |= value.Weight >= 1;
            // Comes after the blend, so additive clips lie on top of their own layer, while a
            // covering layer above still hides them.
            value.Shown += value.Added;
            value.Sum = value.Weight = value.Added = 0;
        }
    }

    void WriteValues(float returning)
    {
        Vector3 turn = default;
        bool turns = false;
        for (int i = 0; i < values.Length; i++)
        {
            ClipChannel channel = set.Channels[i];
            bool isMoved = Settle(ref values[i], channel, returning);
            if (!channel.IsTurn)
            {
                if (isMoved)
                    Write(channel, values[i].Shown);
                continue;
            }
            // A rotation is written whole, so an axis that did not move still has to contribute
            // its value.
            turn[channel.Target - ClipTarget.RotationX] = values[i].Shown;
            turns |= isMoved;
            // Channels are sorted by node, then target, so the turns of one node are neighbours
            // and the last of them writes. With X and Z present, X is only gathered and Z writes
            // both.
            if (i + 1 < values.Length && set.Channels[i + 1].IsTurn && set.Channels[i + 1].Node == channel.Node)
                continue;
            if (turns && places[channel.Node] is { IsGone: false } place)
                place.LocalRotation = MathEx.FromEuler(set.Nodes[channel.Node].Angles + turn);
            turn = default;
            turns = false;
        }
    }

    /// <summary>Whether the value has to be written. Full coverage forgets what was there before.</summary>
    static bool Settle(ref MixedValue value, ClipChannel channel, float returning)
    {
        bool isMoved = value.IsTouched;
        // At full weight nothing of the old offset is seen, so a later fade-out leads to the
        // authored pose.
        if (isMoved && value.IsCovered && channel.IsOfTransform)
            value.Start = 0;
        // The clips have just let go: the way back begins at what they showed last.
        if (!isMoved && value.IsHeld)
            value.Start = value.Shown;
        if (!isMoved && channel.IsOfTransform && value.Start != 0 && returning > 0)
        {
            // A Start of 4 with returning at 0.25 shows 3. At 1 it shows 0 and Start is cleared,
            // so later steps do not write it again. Values outside the transform stay as they were
            // last shown.
            value.Shown = value.Start * (1 - returning);
            value.Start = returning < 1 ? value.Start : 0;
            isMoved = true;
        }
        value.IsHeld = value.IsTouched;
        value.IsTouched = value.IsCovered = false;
        return isMoved;
    }

    float Read(ClipChannel channel)
    {
        (Transform? place, ClipTarget target) = (places[channel.Node], channel.Target);
        if (place == null)
            return 0;
        if (target == ClipTarget.Active)
            return place.SceneObject.ActiveSelf ? 1 : 0;
        UIArea? area = place.GetComponent<UIArea>();
        if (area == null)
            return RenderersOf(channel.Node) is [var first, ..] ? Read(first, target) : 0;
        if (target == ClipTarget.Alpha)
            return area.Alpha;
        return area is UIWidget widget ? Read(widget, target) : 0;
    }

    /// <summary>
    /// Colour targets follow each other as R, G, B, A, so the difference is the component: ColorB
    /// gives 2.
    /// </summary>
    static float Read(Renderer renderer, ClipTarget target) => target == ClipTarget.Alpha ? renderer.Alpha : TintOf(renderer)[target - ClipTarget.ColorR];

    static Vector4 TintOf(Renderer renderer) => renderer.OwnColor is { } own ? new(own.R, own.G, own.B, own.A) : Vector4.One;

    /// <summary>Where a node is no widget, its alpha and colour are those of all that it draws.</summary>
    Renderer[] RenderersOf(int node) => (renderers ??= new Renderer[places.Length][])[node] ??= places[node]!.GetComponentsInChildren<Renderer>(true);

    /// <summary>
    /// The last arm serves Fill: Alpha and Active are dealt with before this is called, and Begin
    /// reads nothing of the transform.
    /// </summary>
    static float Read(UIWidget widget, ClipTarget target) => target switch
    {
        ClipTarget.ColorR => widget.Color.R,
        ClipTarget.ColorG => widget.Color.G,
        ClipTarget.ColorB => widget.Color.B,
        ClipTarget.ColorA => widget.Color.A,
        ClipTarget.Width => widget.Width,
        ClipTarget.Height => widget.Height,
        _ => widget is UISprite sprite ? sprite.FillAmount : 0,
    };

    void Write(ClipChannel channel, float value)
    {
        Transform? place = places[channel.Node];
        if (place == null)
            return;
        if (channel.IsOfTransform)
            Write(place, set.Nodes[channel.Node], channel, value);
        else if (channel.Target == ClipTarget.Active)
            SetActive(place.SceneObject, value >= 0.5f);
        else if (place.GetComponent<UIArea>().IsAlive(out UIArea? area))
            Write(area, channel.Target, value);
        else
            foreach (Renderer renderer in RenderersOf(channel.Node))
                Write(renderer, channel.Target, value);
    }

    static void Write(Renderer renderer, ClipTarget target, float value)
    {
        if (target == ClipTarget.Alpha)
        {
            renderer.Alpha = value;
            return;
        }
        Vector4 tint = TintOf(renderer);
        tint[target - ClipTarget.ColorR] = value;
        renderer.OwnColor = new(tint.X, tint.Y, tint.Z, tint.W);
    }

    void Write(Transform place, ClipNode authored, ClipChannel channel, float value)
    {
        // Positions are 0 to 2 and scales 6 to 8, so the remainder is the axis: ScaleY, 7, gives
        // 1. Turns do not come here, as WriteValues gathers them.
        int axis = (int)channel.Target % 3;
        if (channel.IsScale)
            place.LocalScale = With(place.LocalScale, axis, authored.Scale[axis] * (1 + value));
        else
            place.LocalPosition = With(place.LocalPosition, axis, RestOf(channel.Node, axis) + value);
    }

    static void Write(UIArea area, ClipTarget target, float value)
    {
        if (target == ClipTarget.Alpha)
            area.Alpha = value;
        if (area is not UIWidget widget)
            return;
        Color color = widget.Color;
        switch (target)
        {
            case ClipTarget.ColorR: widget.Color = color with { R = value }; break;
            case ClipTarget.ColorG: widget.Color = color with { G = value }; break;
            case ClipTarget.ColorB: widget.Color = color with { B = value }; break;
            case ClipTarget.ColorA: widget.Color = color with { A = value }; break;
            case ClipTarget.Width: widget.Width = (int)MathF.Round(value); break;
            case ClipTarget.Height: widget.Height = (int)MathF.Round(value); break;
            case ClipTarget.Fill when widget is UISprite sprite: sprite.FillAmount = value; break;
        }
    }

    /// <summary>What is anchored rests where its anchors have put it.</summary>
    float RestOf(int node, int axis) =>
        axis < 2 && areas[node].IsAlive(out UIArea? area) && area.AnchoredPlace is { } anchored ? anchored[axis] : set.Nodes[node].Position[axis];

    static void SetActive(SceneObject target, bool active)
    {
        if (target.ActiveSelf != active)
            target.SetActive(active);
    }

    /// <summary>
    /// Works on a copy, which the caller has to assign back to the transform's property.
    /// </summary>
    static Vector3 With(Vector3 vector, int axis, float value)
    {
        vector[axis] = value;
        return vector;
    }

    /// <summary>Those of transforms are ways from the authored pose.</summary>
    struct MixedValue
    {
        public float Start, Shown;
        public float Sum, Weight, Added;

        /// <summary>In this step, at full weight, and in the last one.</summary>
        public bool IsTouched, IsCovered, IsHeld;
    }
}
