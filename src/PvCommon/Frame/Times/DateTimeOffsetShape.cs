using Quarn;

namespace PvCommon.Times;

public sealed class DateTimeOffsetShape : IDateTimeOffsetShape
{
    public DateTimeOffset Now => Time.Provider.GetLocalNow();
}
