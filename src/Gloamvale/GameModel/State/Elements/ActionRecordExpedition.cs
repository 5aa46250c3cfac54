using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ActionRecordType.Expedition)]
public sealed partial class ActionRecordExpedition : ActionRecord;
