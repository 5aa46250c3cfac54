/*
 * Carries the answer to GetDateTimeNow: one moment with its UTC offset.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class GetDateTimeNowResponse
{
    [Field(0)] public DateTimeOffset Now { get; set; }
}
