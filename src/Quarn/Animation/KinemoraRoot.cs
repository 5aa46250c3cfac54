using System.Numerics;

namespace Quarn;

/// <summary>Plays the clips of one sprite. It needs no graphics device: rules may wait for its frames.</summary>
public sealed class KinemoraRoot : Renderer
{
    private readonly KinemoraTemplate _template;
    private readonly QuarnObject[] _nodes;
    private readonly Texture?[] _textures;
    private readonly PartState[] _parts;
    private readonly int[] _order;
    private KinemoraRange _range;
    private int _clip;
    private int _first;
    private int _last;
    private int _count;
    private int _playsLeft;
    private float _rate = 1;
    private double _position;

    // The sprite that has this one as an instance on one of its parts.
    private KinemoraRoot? _carrier;
    private int _carryingPart;

    internal KinemoraRoot(KinemoraTemplate template, QuarnObject[] nodes, Texture?[] textures)
    {
        _template = template;
        _nodes = nodes;
        _textures = textures;
        _parts = new PartState[nodes.Length];
        _order = [.. Enumerable.Range(0, nodes.Length)];
        for (var i = 0; i < nodes.Length; i++)
        {
            if (template.Parts[i].Instance is not null && nodes[i].GetComponentInChildren<KinemoraRoot>(true) is { } instance)
            {
                (instance._carrier, instance._carryingPart) = (this, i);
            }
        }

        Select(0);
        ApplyPose();
    }

    public bool IsPlaying { get; private set; }

    /// <summary>The frame shown, counted from the beginning of the clip.</summary>
    public int CurrentFrame => (int)_position;

    /// <summary>The frame that a request starts from unless it names one.</summary>
    public int InitialFrame { get; set; }

    /// <summary>Multiplies the opacity of the whole sprite and of those that its parts carry.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Tints the whole sprite, and what its parts carry, until it is taken away again; null shows the sprite's own colours.</summary>
    public ColorMix? ColorBlend { get; set; }

    /// <summary>May change each request before it is played. Answering null drops it, and the caller still hears of success.</summary>
    public Func<KinemoraRequest, KinemoraRequest?>? Adapt { get; set; }

    public IReadOnlyList<KinemoraClip> Clips => _template.Clips;

    private float ShownOpacity => _carrier is null ? Opacity : Opacity * _carrier._parts[_carryingPart].Opacity * _carrier.ShownOpacity;

    private ColorMix? ShownBlend => ColorBlend ?? _carrier?.ShownBlend;

    /// <summary>The clip's number, or -1 if the sprite has none of that name.</summary>
    public int FindClip(string name) => Array.FindIndex(_template.Clips, clip => clip.Name == name);

    /// <summary>The part's number, or -1 if the sprite has none of that name.</summary>
    public int FindPart(string name) => Array.FindIndex(_template.Parts, part => part.Name == name);

    /// <summary>Starts a clip; false if the sprite has no clip of that number.</summary>
    public bool Play(KinemoraRequest request)
    {
        if (Adapt is not null)
        {
            if (Adapt(request) is not { } adapted)
            {
                return true;
            }

            request = adapted;
        }

        var clip = request.Clip < 0 ? _clip : request.Clip;
        if (clip >= _template.Clips.Length)
        {
            return false;
        }

        _range = request.Range ?? _range;
        _count = request.Count < 0 ? _count : request.Count;
        _rate = request.Rate == 0 ? _rate : request.Rate;
        _playsLeft = _count;
        Select(clip);
        var start = Math.Clamp(request.StartFrame < 0 ? InitialFrame : request.StartFrame, _first, _last);
        _position = _rate < 0 && start == _first ? _last : start;
        IsPlaying = true;
        ForgetPlayedKeys();
        ApplyPose();
        return true;
    }

    public void Stop() => IsPlaying = false;

    /// <summary>Hides or shows the picture of one part, not those below it. An unknown part is no part of this sprite: nothing happens.</summary>
    public void SetHidden(int part, bool isHidden)
    {
        if ((uint)part < (uint)_parts.Length)
        {
            _parts[part].IsHidden = isHidden;
        }
    }

    /// <summary>Puts another texture into a slot, for this copy of the sprite only.</summary>
    public void SetTexture(int slot, Texture? texture)
    {
        if ((uint)slot < (uint)_textures.Length)
        {
            _textures[slot] = texture;
        }
    }

    /// <summary>Draws the parts that show, back to front.</summary>
    public override void Draw(DrawList list)
    {
        var opacity = ShownOpacity;
        if (opacity <= 0)
        {
            return;
        }

        var blend = ShownBlend;

        foreach (var index in _order)
        {
            ref readonly var part = ref _parts[index];
            if (part.IsHidden || part.Opacity <= 0 || (uint)part.Cell >= (uint)_template.Cells.Length)
            {
                continue;
            }

            var cell = _template.Cells[part.Cell];
            if (_textures[cell.Slot] is not { } texture)
            {
                continue;
            }

            var unit = 1 / _template.PixelsPerUnit;
            var area = new Rect(-cell.OriginX * unit, (cell.OriginY - cell.Height) * unit, cell.Width * unit, cell.Height * unit);
            var uv = new Rect(
                (float)cell.X / texture.Width,
                (float)cell.Y / texture.Height,
                (float)cell.Width / texture.Width,
                (float)cell.Height / texture.Height);
            list.Quad(_nodes[index].Transform.WorldMatrix, area, texture, uv, Color.White.WithAlpha(part.Opacity * opacity), blend);
        }
    }

    protected override void Start()
    {
        if (_template.PlaysAtOnce && !IsPlaying)
        {
            Play(new KinemoraRequest(-1));
        }
    }

    /// <summary>Whoever still remembers a destroyed sprite mustn't keep its large pictures in memory.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        Array.Clear(_textures);
    }

    protected override void Update()
    {
        if (IsPlaying)
        {
            Advance(_template.Clips[_clip].FramesPerSecond * _rate * Time.DeltaTime);
            ApplyPose();
        }
    }

    private void Select(int clip)
    {
        _clip = clip;
        (_first, _last) = _template.Clips[clip].Resolve(_range);
    }

    private void Advance(double frames)
    {
        var length = _last - _first + 1;
        _position += frames;
        while (_position >= _last + 1 || _position < _first)
        {
            if (_count > 0 && --_playsLeft == 0)
            {
                // The last pose stays.
                _position = frames < 0 ? _first : _last;
                IsPlaying = false;
                return;
            }

            _position += frames < 0 ? length : -length;
            ForgetPlayedKeys();
        }
    }

    private void ForgetPlayedKeys()
    {
        foreach (ref var part in _parts.AsSpan())
        {
            part.PlayedKey = -1;
        }
    }

    private void ApplyPose()
    {
        for (var i = 0; i < _parts.Length; i++)
        {
            _parts[i].Reset(i);
        }

        foreach (var track in _template.Clips[_clip].Tracks)
        {
            if (track.Channel == KinemoraChannel.Play)
            {
                PlayInstance(track);
            }
            else
            {
                _parts[track.Part].Set(track.Channel, track.At((float)_position));
            }
        }

        for (var i = 0; i < _parts.Length; i++)
        {
            ref var part = ref _parts[i];
            var transform = _nodes[i].Transform;
            transform.LocalPosition = new Vector3(part.Place, 0);
            transform.LocalScale = new Vector3(part.Scale, 1);
            transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, part.Rotation * MathF.PI / 180);
        }

        SortParts();
    }

    // An instance hears of its clip again at every key and every time that the clip begins anew.
    private void PlayInstance(KinemoraTrack track)
    {
        var key = track.KeyAt((float)_position);
        ref var part = ref _parts[track.Part];
        if (key != part.PlayedKey)
        {
            part.PlayedKey = key;
            _nodes[track.Part].GetComponentInChildren<KinemoraRoot>(true)?.Play(new KinemoraRequest((int)track.Values[key]));
        }
    }

    private void SortParts()
    {
        for (var i = 1; i < _order.Length; i++)
        {
            var moving = _order[i];
            var place = i;
            for (; place > 0 && IsInFront(_order[place - 1], moving); place--)
            {
                _order[place] = _order[place - 1];
            }

            _order[place] = moving;
        }
    }

    private bool IsInFront(int part, int other) =>
        _parts[part].Order > _parts[other].Order || (_parts[part].Order == _parts[other].Order && part > other);

    private struct PartState
    {
        public Vector2 Place;
        public Vector2 Scale;
        public float Rotation;
        public float Opacity;
        public int Cell;
        public float Order;
        public int PlayedKey;
        public bool IsHidden;

        public void Reset(int number)
        {
            Place = Vector2.Zero;
            Scale = Vector2.One;
            Rotation = 0;
            Opacity = 1;
            Cell = -1;
            Order = number;
        }

        public void Set(KinemoraChannel channel, float value)
        {
            switch (channel)
            {
                case KinemoraChannel.X: Place.X = value; break;
                case KinemoraChannel.Y: Place.Y = value; break;
                case KinemoraChannel.Rotation: Rotation = value; break;
                case KinemoraChannel.ScaleX: Scale.X = value; break;
                case KinemoraChannel.ScaleY: Scale.Y = value; break;
                case KinemoraChannel.Opacity: Opacity = value; break;
                case KinemoraChannel.Cell: Cell = (int)value; break;
                case KinemoraChannel.Order: Order = value; break;
            }
        }
    }
}
