/*
 * Eases with a power that can be chosen: by default t = 0.5 gives 0.25, while powers between 0 and
 * 1 start fast.
 */
using GeneratedCommon;

namespace PvCommon.Timeline;

[Record(Constructor = false)]
[Kind((int)EasingFunctionType.PowerEase)]
public sealed partial class PowerEase : EasingFunction
{
    public const double DefaultPower = 2;

    public PowerEase(EasingMode mode, double? power = null)
        : base(mode) => PowerInternal = power;

    public double Power
    {
        get => PowerInternal ?? DefaultPower;
        set => PowerInternal = value;
    }

    /// <summary>
    /// Null means that no power was given; Power then reads as the default.
    /// </summary>
    [Field(1, Name = "power")]
    internal double? PowerInternal { get; set; }

    public override float Function(float t) => (float)Math.Pow(t, Power);
}
