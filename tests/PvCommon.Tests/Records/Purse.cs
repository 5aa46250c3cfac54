/*
 * Holds two bindable properties; outside code changes Gold only through Earn, using its setter.
 */
using GeneratedCommon.Data;

namespace PvCommon.Tests.Records;

internal sealed partial class Purse : BindableBase
{
    [BindableProperty] public partial int Gold { get; private set; }

    [BindableProperty] internal partial string? Owner { get; set; }

    public void Earn(int gold) => Gold += gold;
}
