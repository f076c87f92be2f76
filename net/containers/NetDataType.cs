namespace Salon.Net;

public enum NetDataType
{
    NULL = 0,
    BOOL = 1,
    INT = 4,
    DOUBLE = 7,
    UTF_STRING = 8,
    INT_ARRAY = 12,
    DOUBLE_ARRAY = 15,
    UTF_STRING_ARRAY = 16,
    NET_ARRAY = 17,
    NET_OBJECT = 18,
}
